import type { ComponentProps } from 'react'
import type { RenderedNode, RenderPlugin } from '@/document/engine/types'
import { Text } from '@/uikit2'
import { BigQuoteContentView } from './BigQuoteContentView'
import { BigQuoteView } from './BigQuoteView'

export interface QuickStoryAppearance {
  paragraphFontSize?: ComponentProps<typeof Text>['size']
}

const isText = ({ props: { node } }: RenderedNode) => node.object === 'text'

/** Renders big quotes, and all other text in a serif font. Paragraphs have a gap of 10 points between them. */
export function quickStoryRenderPlugin({ paragraphFontSize }: QuickStoryAppearance): RenderPlugin {
  return {
    renderNode(props, { value }, next) {
      const { node, attributes, children } = props
      switch (node.type) {
        case 'paragraph': {
          const { nodes } = value.document
          const isFollowed = nodes.slice(0, -1).some(({ key }) => key === node.key)
          return (
            <Text
              {...attributes}
              size={paragraphFontSize}
              family="serif"
              qaTag="breakingnews-content"
              style={{ marginBottom: isFollowed ? 10 : 0 }}
            >
              {children}
            </Text>
          )
        }
        case 'big-quote':
          return <BigQuoteView {...props} />
        case 'big-quote-content':
          return <BigQuoteContentView {...props} />
        default:
          // On a phone strings must be inside a `Text`, in whatever type of block they are.
          return node.object === 'block' && children.some(isText) ? (
            <Text {...attributes} size={paragraphFontSize} family="serif">
              {children}
            </Text>
          ) : (
            next()
          )
      }
    },
  }
}

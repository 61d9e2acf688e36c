import type { ComponentProps } from 'react'
import type { RenderPlugin } from '@/document/engine/types'
import { Text } from '@/uikit2'
import { BigQuoteContentView } from './BigQuoteContentView'
import { BigQuoteView } from './BigQuoteView'

export interface QuickStoryAppearance {
  paragraphFontSize?: ComponentProps<typeof Text>['size']
}

/** Serif paragraphs a little apart, and big quotes. */
export function quickStoryRenderPlugin({ paragraphFontSize }: QuickStoryAppearance): RenderPlugin {
  return {
    renderNode(props, { value }, next) {
      const { node, attributes, children } = props
      switch (node.type) {
        case 'paragraph': {
          const paragraphs = value.document.nodes.filter(({ type }) => type === 'paragraph')
          const isLast = paragraphs.length < 2 || node.key === paragraphs.at(-1)?.key
          return (
            <Text
              {...attributes}
              size={paragraphFontSize}
              family="serif"
              qaTag="breakingnews-content"
              style={{ marginBottom: isLast ? 0 : 10 }}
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
          return next()
      }
    },
  }
}

import type { ComponentType } from 'react'
import { View } from 'react-native'
import { asId } from '@/document/engine/readValue'
import type { DocumentNode, RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import type { StoryTextProps } from './createStoryText'
import { getNodeMarks, isList } from './getNodeMarks'
import { groupTexts } from './groupTexts'
import { StoryText } from './StoryText'

interface Options {
  Text: ComponentType<StoryTextProps>
  indent: number
  /** The space above a paragraph. The number or bullet gets it, too, so that both are on the same line. */
  gap?: number
}

/** Renders numbered and bulleted lists, also nested ones. */
export function createListPlugin({ Text, indent, gap }: Options): RenderPlugin {
  const row = { flexDirection: 'row', paddingLeft: indent, marginBottom: 4 } as const
  const renderContent = (children: RenderNodeProps['children']) => groupTexts(Text, children)

  const renderMarker = (item: DocumentNode, number: number) => {
    const { bold, ...textProps } = getNodeMarks(item)
    return <Text {...textProps} fontWeight={bold ? 'bold' : undefined}>{`${number}.\u00a0`}</Text>
  }

  return {
    renderNode({ attributes, node, children }, _editor, next) {
      if (node.type === 'list-item') return <View {...attributes}>{renderContent(children)}</View>
      if (!isList(node)) return next()
      const first = getFirstNumber(node)
      return (
        <View {...attributes}>
          {children.map((item, index) => (
            <View key={item.key} style={row}>
              <View style={{ marginTop: startsWithParagraph(item.props.node) ? gap : 0 }}>
                {node.type === 'bulleted-list' ? (
                  <Text>{'•\u00a0'}</Text>
                ) : (
                  renderMarker(item.props.node, first + index)
                )}
              </View>
              <View style={fill}>{renderContent([item])}</View>
            </View>
          ))}
        </View>
      )
    },
  }
}

const fill = { flex: 1 }

function getFirstNumber({ data }: DocumentNode) {
  const start = Number.parseInt(asId(data.get('start')) ?? '', 10)
  return Number.isNaN(start) ? 1 : start
}

const startsWithParagraph = ({ nodes: [first] }: DocumentNode) => first?.type === 'paragraph'

export const listPlugin = createListPlugin({ Text: StoryText, indent: 10, gap: 10 })

import type { DocumentNode, RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit2'
import { getNodeMarks, isList } from '../classic/getNodeMarks'
import { flowTexts } from './flowTexts'
import { StoryText } from './StoryText'

export const listPluginV2: RenderPlugin = {
  renderNode(props, _editor, next) {
    if (isList(props.node)) return <ListWrapper {...props} />
    return props.node.type === 'list-item' ? <ListItemView {...props} /> : next()
  },
}

function ListWrapper({ attributes, node, children }: RenderNodeProps) {
  const isBulleted = node.type === 'bulleted-list'
  const start = Number.parseInt(String(node.data.get('start') ?? ''), 10)
  const first = Number.isNaN(start) ? 1 : start
  return (
    <View {...attributes}>
      {children.map((item, index) => (
        <View key={item.key} flexDirection="row" paddingLeft={12} marginBottom={4}>
          <Marker item={item.props.node} number={isBulleted ? undefined : first + index} />
          <View flex={1}>{flowTexts([item])}</View>
        </View>
      ))}
    </View>
  )
}

function Marker({ item, number }: { item: DocumentNode; number?: number }) {
  const text = number === undefined ? '•\u00a0' : `${number}.\u00a0`
  if (number === undefined) return <StoryText>{text}</StoryText>
  const { bold, ...look } = getNodeMarks(item)
  return (
    <StoryText {...look} fontWeight={bold ? 'bold' : undefined}>
      {text}
    </StoryText>
  )
}

const ListItemView = ({ attributes, children }: RenderNodeProps) => (
  <View {...attributes}>{flowTexts(children)}</View>
)

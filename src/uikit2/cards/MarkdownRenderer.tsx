import type { TextFamily } from '../primitives/textTables'
import { View } from '../primitives/View'
import { parseMarkdown } from '../utils/parseMarkdown'
import { MarkdownBlock } from './MarkdownBlock'

export interface MarkdownRendererProps {
  value: string
  fontFamily?: TextFamily
}

export function MarkdownRenderer({ value, fontFamily = 'default' }: MarkdownRendererProps) {
  return (
    <View width="100%" flexDirection="column">
      {parseMarkdown(value).map((node, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text have no id
        <MarkdownBlock key={index} node={node} family={fontFamily} />
      ))}
    </View>
  )
}

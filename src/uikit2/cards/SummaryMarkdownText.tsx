import { Text } from '../primitives/Text'
import { MarkdownRenderer } from './MarkdownRenderer'
import { parseMarkdownLines } from './parseMarkdownLines'
import { numberOfLinesConfig, type SummaryType } from './summaryConfig'

interface SummaryMarkdownTextProps {
  content: string
  type: SummaryType
  centered: boolean
  disableClamp: boolean
}

/**
 * The beginning of a summary. Markdown is shortened to the paragraph at its start, or to the first three points if it
 * starts with a list. Any text but a list is also cut after a few lines, unless `disableClamp` is true.
 */
export function SummaryMarkdownText({
  content,
  type,
  centered,
  disableClamp,
}: SummaryMarkdownTextProps) {
  const excerpt = type === 'markdown' ? toExcerpt(content) : { text: content }
  if (excerpt.isList) return <MarkdownRenderer value={excerpt.text} fontFamily="serif" />
  return (
    <Text
      family="serif"
      textAlign={centered ? 'center' : 'left'}
      whiteSpace="pre-wrap"
      numberOfLines={disableClamp ? undefined : numberOfLinesConfig[type]}
    >
      {excerpt.text}
    </Text>
  )
}

function toExcerpt(content: string): { text: string; isList?: boolean } {
  const lines = parseMarkdownLines(content)
  if (lines[0]?.type === 'paragraph') return { text: lines[0].content }
  if (lines[0]?.type !== 'bullet-item') return { text: content }
  const end = lines.findIndex(line => line.type !== 'bullet-item')
  const points = lines.slice(0, end < 0 ? 3 : Math.min(3, end))
  return { text: points.map(line => line.content).join('\n'), isList: true }
}

import { Text, type TextProps } from '../../core/primitives/Text'
import type { TextRun } from './textRuns'

interface Props extends Pick<TextProps, 'size' | 'color' | 'family' | 'textAlign'> {
  content: TextRun[]
}

export function MinistryReportParagraph({ content, textAlign, ...look }: Props) {
  return (
    <Text {...look} textAlign={textAlign}>
      {content.map(({ text, style }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: runs have no id
        <Text key={position} {...look} {...style}>
          {text}
        </Text>
      ))}
    </Text>
  )
}

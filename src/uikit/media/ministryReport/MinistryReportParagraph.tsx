/*
 * Renders runs of text as one flowing paragraph. Runs receive the paragraph's text props too, but
 * their own style is spread last and wins; alignment belongs to the outer Text alone.
 */
import { Text, type TextProps } from '../../core/primitives/Text'
import type { TextRun } from './textRuns'

interface Props extends Pick<TextProps, 'size' | 'color' | 'family' | 'textAlign'> {
  content: TextRun[]
}

export function MinistryReportParagraph({ content, textAlign, ...textProps }: Props) {
  return (
    <Text {...textProps} textAlign={textAlign}>
      {content.map(({ text, style }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: runs have no id
        <Text key={position} {...textProps} {...style}>
          {text}
        </Text>
      ))}
    </Text>
  )
}

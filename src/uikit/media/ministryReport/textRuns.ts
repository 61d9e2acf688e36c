import type { FontWeight } from '../../core/primitives/textStyleMaps'

/** A part of a paragraph with a look of its own. The runs follow each other without a space. */
export interface TextRun {
  text: string
  style?: { fontWeight?: FontWeight; italic?: boolean }
}

/** Makes the runs of a text whose foreign words stand between "*". */
export function textRuns(text: string): TextRun[] {
  return text
    .split('*')
    .map((run, position) => (position % 2 ? { text: run, style: { italic: true } } : { text: run }))
}

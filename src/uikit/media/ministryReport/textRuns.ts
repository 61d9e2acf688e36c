import type { FontWeight } from '../../core/primitives/textStyleMaps'

/** A part of a paragraph with a style of its own. There is no space between the runs. */
export interface TextRun {
  text: string
  style?: { fontWeight?: FontWeight; italic?: boolean }
}

/** Splits a text into runs. The foreign words, between "*", get italics. */
export function parseTextRuns(text: string): TextRun[] {
  return text
    .split('*')
    .map((run, position) => (position % 2 ? { text: run, style: { italic: true } } : { text: run }))
}

// A part of the document library that neither the app nor its editor uses.

import { Editor, type Range } from 'slate'
import { RangeType } from '../ElementType'
import type { DecorationRange, DocumentEditor } from '../frame/types'

/** A misspelled word that the spelling service has found. */
export interface Typo {
  /** Where the word starts in its block's text. */
  offset: number
  token: string
  [field: string]: unknown
}

type Mark = { data: Typo } | { applied: true; appliedToken: string }

/** The range of a marked word, which follows later edits. */
export interface TypoRef {
  /** Null after the word has been deleted. */
  readonly current: DecorationRange | null
  /** Stops following the word, and returns its last range. */
  unref(): DecorationRange | null
}

/** `inward`: text that is typed right before or after the word doesn't become part of it. */
export function createTypoRef(editor: DocumentEditor, range: Range, mark: Mark): TypoRef {
  const ref = Editor.rangeRef(editor, range, { affinity: 'inward' })
  // When a range moves, Slate keeps only its two points, so the other fields are added here.
  const addTypoFields = (range: Range | null) =>
    range && { ...range, type: RangeType.TYPO, ...mark }
  return {
    get current() {
      return addTypoFields(ref.current)
    },
    unref: () => addTypoFields(ref.unref()),
  }
}

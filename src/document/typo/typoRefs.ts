// Neither the app nor its editor uses this: it completes the document library.

import { Editor, type Range } from 'slate'
import { RangeType } from '../ElementType'
import type { DecorationRange, DocumentEditor } from '../frame/types'

/** A finding of the spelling service. */
export interface Typo {
  /** Where the word starts in its block's text. */
  offset: number
  token: string
  [field: string]: unknown
}

type Mark = { data: Typo } | { applied: true; appliedToken: string }

/** Follows a marked word through later edits. */
export interface TypoRef {
  /** Nothing once the word has been deleted. */
  readonly current: DecorationRange | null
  /** Lets go of the word and gives its last range. */
  unref(): DecorationRange | null
}

/** The word's own edges don't grow with what is typed beside them. */
export function createTypoRef(editor: DocumentEditor, range: Range, mark: Mark): TypoRef {
  const ref = Editor.rangeRef(editor, range, { affinity: 'inward' })
  // The editor library forgets what else a range holds as soon as it moves.
  const describe = (place: Range | null) => place && { ...place, type: RangeType.TYPO, ...mark }
  return {
    get current() {
      return describe(ref.current)
    },
    unref: () => describe(ref.unref()),
  }
}

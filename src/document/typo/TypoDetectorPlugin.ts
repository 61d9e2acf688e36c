// A part of the document library that neither the app nor its editor uses.

import { Editor, Node, Range, Text, Transforms } from 'slate'
import { RangeType } from '../ElementType'
import type { DecorateHandler, DocumentEditor } from '../frame/types'
import { getDocumentText, offsetAdjuster } from './getDocumentText'
import { createTypoRef, type Typo, type TypoRef } from './typoRefs'

export const TypoDetectorPlugin = {
  TYPO_DECORATE_TYPE: 'typo-decorate',
  commands: {
    highlightTypo,
    insertSuggestion,
    hightlightAppliedSuggestion,
    clearTypoRangeRefs,
  },
  utils: { getDocumentText, offsetAdjuster },
  decorate,
}

/** Marks the typos that the spelling service has found. `typosPerBlock` has one list for each block, in order. */
function highlightTypo(
  editor: DocumentEditor,
  typosPerBlock: readonly (readonly Typo[])[],
): TypoRef[] {
  return typosPerBlock.flatMap((typos, index) =>
    typos.flatMap(typo => {
      const range = index < editor.children.length && findWord(editor, index, typo)
      return range ? [createTypoRef(editor, range, { data: typo })] : []
    }),
  )
}

function findWord(editor: DocumentEditor, blockIndex: number, { offset, token }: Typo) {
  let rest = offset
  for (const [text, path] of Node.texts(editor.children[blockIndex])) {
    if (rest >= 0 && rest < text.text.length && text.text.includes(token, rest)) {
      const at = [blockIndex, ...path]
      return {
        anchor: { path: at, offset: rest },
        focus: { path: at, offset: rest + token.length },
      }
    }
    rest -= text.text.length
  }
}

/** Replaces a marked word. */
function insertSuggestion(editor: DocumentEditor, typoRef: TypoRef, suggestion: string) {
  const range = typoRef.unref()
  if (range) Transforms.insertText(editor, suggestion, { at: range, voids: true })
}

/** Marks a suggestion that has replaced a typo at the given range. */
function hightlightAppliedSuggestion(
  editor: DocumentEditor,
  { anchor, focus }: Range,
  appliedToken: string,
): TypoRef {
  const end = { path: focus.path, offset: anchor.offset + appliedToken.length }
  return createTypoRef(editor, { anchor, focus: end }, { applied: true, appliedToken })
}

function clearTypoRangeRefs(_editor: DocumentEditor, typoRefs: readonly TypoRef[]) {
  for (const ref of typoRefs) ref.unref()
}

/** Highlights the marked words. A word that spans several texts gets a range in each of them. */
function decorate({ typos }: { typos: readonly TypoRef[] }): DecorateHandler {
  return ([node, path], ranges, editor, next) => {
    const all = [...ranges]
    if (Text.isText(node)) {
      const text = Editor.range(editor, path)
      for (const typoRef of typos) {
        const { current } = typoRef
        const overlap =
          current && Range.includes(current, path) && Range.intersection(current, text)
        if (overlap) all.push({ ...overlap, typoRef, type: RangeType.TYPO })
      }
    }
    return next ? next(all) : all
  }
}

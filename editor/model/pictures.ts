import { Editor, Transforms } from 'slate'
import type { Media } from '@/core/data/types'
import { createBlock, getCurrentBlock } from '@/document/blocks/blockCommands'
import { createFigure } from '@/document/blocks/ImagePlugin'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingNodes'
import { asId, asRecord } from '@/document/engine/readValue'
import { isEmptyLine, isFigure } from './blocks'

/** The position for a picture between two blocks. It stays correct while the writer goes on typing. */
export interface PicturePosition {
  /** The index of the block below the position. */
  index(): number
  release(): void
}

/**
 * Reserves the position below the caret's block, or above the block if it is an empty line. The caret moves below the
 * position.
 */
export function reservePosition(editor: Editor): PicturePosition {
  const [block, [currentIndex] = [editor.children.length - 1]] = getCurrentBlock(editor) ?? []
  let index = isEmptyLine(block ?? editor.children[currentIndex]) ? currentIndex : currentIndex + 1
  if (!isEmptyLine(editor.children[index])) {
    Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), { at: [index] })
  }
  const start = Editor.start(editor, [index])
  Transforms.select(editor, start)
  const pointRef = Editor.pointRef(editor, start, { affinity: 'backward' })
  return {
    index() {
      const at = pointRef.current
      // The line may have been joined with the one above it, or deleted.
      if (at) index = at.path[0] + (Editor.isStart(editor, at, [at.path[0]]) ? 0 : 1)
      return Math.min(Math.max(index, 1), editor.children.length)
    },
    release: () => void pointRef.unref(),
  }
}

export const insertPicture = (editor: Editor, image: Media, position: PicturePosition) =>
  Transforms.insertNodes(editor, createFigure(image), { at: [position.index()] })

export const getPictureID = (image: EditingElement['children'][number]) =>
  asId(asRecord(image.image)?.id)

export const getPictureIDs = (editor: Editor) =>
  editor.children.filter(isFigure).flatMap(({ children }) => getPictureID(children[0]) ?? [])

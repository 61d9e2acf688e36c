// A part of the document library that neither the app nor its editor uses.

import { Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, getCurrentBlock, insertBlock } from './blockCommands'

interface TableContent {
  headers: string[]
  /** The cells' texts, row by row. */
  data: string[][]
}

export const TablePlugin = { insertTable, changeTable }

function insertTable(editor: DocumentEditor, { headers, data }: TableContent) {
  insertBlock(editor, createBlock(ElementType.TABLE, { headers, data }))
}

/** Replaces the content of the table that contains the caret. */
function changeTable(editor: DocumentEditor, { headers, data }: TableContent) {
  const [block, at] = getCurrentBlock(editor) ?? []
  if (block?.type === ElementType.TABLE) Transforms.setNodes(editor, { headers, data }, { at })
}

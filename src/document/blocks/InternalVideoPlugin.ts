// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, insertBlock } from './blockCommands'

export const InternalVideoPlugin = {
  commands: {
    insertInternalVideo: (editor: DocumentEditor, fields: { id: string; posterMediaID?: string }) =>
      insertBlock(editor, createBlock(ElementType.INTERNAL_VIDEO, fields)),
  },
}

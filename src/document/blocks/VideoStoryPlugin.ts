// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, insertBlock } from './blockCommands'

export const VideoStoryPlugin = {
  commands: {
    insertVideoStory: (editor: DocumentEditor, id: string) =>
      insertBlock(editor, createBlock(ElementType.VIDEO_STORY, { id })),
  },
}

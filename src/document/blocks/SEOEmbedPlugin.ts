// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, type Fields, insertBlock } from './blockCommands'

const insertOfType = (type: string) => (editor: DocumentEditor, fields: Fields) =>
  insertBlock(editor, createBlock(type, fields))

/** Blocks that search engines show as rich results. */
export const SEOEmbedPlugin = {
  commands: {
    insertFAQ: insertOfType(ElementType.FAQ),
    insertHowTo: insertOfType(ElementType.SEO_HOW_TO),
    insertRecipe: insertOfType(ElementType.SEO_RECIPE),
  },
}

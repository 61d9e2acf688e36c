// A part of the document library that neither the app nor its editor uses.

import { Element, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { DocumentEditor, Normalizer } from '../frame/types'
import { createBlock, type Fields, insertBlock } from './blockCommands'

const embedTypes: readonly string[] = [
  ElementType.EXTERNAL_URL,
  ElementType.LORVANTA_POST,
  ElementType.FACEBOOK,
  ElementType.FACEBOOK_VIDEO,
  ElementType.INSTAGRAM,
  ElementType.TWITTER,
  ElementType.YOUTUBE,
]

/** Without a URL an embed has nothing to show. */
const removeEmbedWithoutURL: Normalizer = ([node, path], editor, next) => {
  if (!Element.isElement(node) || !embedTypes.includes(node.type) || node.url) return next()
  Transforms.removeNodes(editor, { at: path, voids: true })
}

export const EmbedPlugin = {
  embedTypes,
  commands: {
    insertEmbed: (editor: DocumentEditor, type: string, fields: Fields & { url: string }) =>
      insertBlock(editor, createBlock(type, fields)),
  },
  normalizer: { removeEmbedWithoutURL },
}

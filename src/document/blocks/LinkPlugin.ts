import { Editor, Element, Range, Transforms } from 'slate'
import { onPressLeftOrRightOnInlineElement } from '../core/onPressLeftOrRightOnInlineElement'
import { ElementType } from '../ElementType'
import type { EditingElement } from '../editingNodes'
import type { DocumentEditor, Normalizer } from '../frame/types'
import { URLDecoratorPlugin } from '../serialiser/URLDecoratorPlugin'

const isLink = (node: unknown): node is EditingElement =>
  Element.isElement(node) && node.type === ElementType.LINK

/** The link that contains the caret. */
const getLink = (editor: DocumentEditor) => Editor.above<EditingElement>(editor, { match: isLink })

const unwrapLink = (editor: DocumentEditor) => Transforms.unwrapNodes(editor, { match: isLink })

/**
 * Turns the selected text into a link. If no text is selected, the address is inserted at the caret as a linked text.
 */
function wrapLink(editor: DocumentEditor, href: string) {
  const { selection } = editor
  if (!selection) return
  const link: EditingElement = { type: ElementType.LINK, href, children: [] }
  if (Range.isCollapsed(selection)) {
    Transforms.insertNodes(editor, { ...link, children: [{ text: href }] })
    return
  }
  unwrapLink(editor)
  Transforms.wrapNodes(editor, link, { split: true })
}

const removeEmptyLink: Normalizer = ([node, path], editor, next) => {
  if (!isLink(node) || Editor.string(editor, path)) return next()
  Transforms.removeNodes(editor, { at: path })
}

export const LinkPlugin = {
  commands: { wrapLink, unwrapLink },
  utils: { getLink },
  decorate: URLDecoratorPlugin.decorate,
  normalizer: removeEmptyLink,
  onKeyDown: onPressLeftOrRightOnInlineElement,
}

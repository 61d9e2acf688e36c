/*
 * Turns top-level blocks into quotes and back, and keeps quotes from nesting. The command and the
 * Enter key both end in `toggleBlockType`, which acts on the top-level block at the selection's
 * focus, while the normalizer looks at quotes deeper in the tree.
 */
import { Element, Path, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import { getEditingText } from '../editingNodes'
import { NodeHelper } from '../frame/NodeHelper'
import type { DocumentEditor, KeyHandler, Normalizer } from '../frame/types'
import { getCurrentBlock, toggleBlockType } from './blockCommands'

type QuoteType = typeof ElementType.QUOTE | typeof ElementType.BIG_QUOTE

const isQuote = (type: string) => type === ElementType.QUOTE || type === ElementType.BIG_QUOTE

function isInQuote(editor: DocumentEditor) {
  const [block] = getCurrentBlock(editor) ?? []
  return Boolean(block && isQuote(block.type))
}

/** Enter on an empty quote turns it into a paragraph. */
const onKeyDown: KeyHandler = (event, editor, next) => {
  const [block] = getCurrentBlock(editor) ?? []
  if (event.key !== 'Enter' || !block || !isQuote(block.type) || getEditingText(block)) {
    return next()
  }
  event.preventDefault()
  // Passing the block's own type makes the toggle choose a paragraph, so a big quote is cleared
  // just like a normal one.
  toggleBlockType(editor, block.type)
}

/** Pasting one quote into another nests them. This removes the inner quote, but keeps its text. */
const unwrapNestedQuote: Normalizer = ([node, path], editor, next) => {
  // A top-level block has a path of length 1, such as [0], and no element above it. A path such as
  // [0, 0] can lie inside a quote.
  const isNested = Element.isElement(node) && isQuote(node.type) && path.length > 1
  const [parent] = (isNested && NodeHelper.getClosestElement(editor, Path.parent(path))) || []
  if (!parent || !isQuote(parent.type)) return next()
  Transforms.unwrapNodes(editor, { at: path })
}

export const QuotePlugin = {
  QuoteNormalizer: { default: unwrapNestedQuote },
  normalizer: unwrapNestedQuote,
  commands: {
    toggleQuote: (editor: DocumentEditor, type: QuoteType) => toggleBlockType(editor, type),
  },
  utils: { isInQuote },
  onKeyDown,
}

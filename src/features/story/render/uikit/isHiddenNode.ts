import type { DocumentNode, DocumentValue } from '@/document/engine/types'
import { cleanEmptyParagraph } from './cleanEmptyParagraph'

/** Whether a node isn't rendered: the title, which the page's header shows, and empty paragraphs around the text. */
export function isHiddenNode(value: DocumentValue, { key }: DocumentNode) {
  let keys = hiddenKeys.get(value)
  if (!keys) {
    keys = findHiddenKeys(value)
    hiddenKeys.set(value, keys)
  }
  return keys.has(key)
}

/** Cached, because each paragraph of a long document calls `isHiddenNode`. */
const hiddenKeys = new WeakMap<DocumentValue, ReadonlySet<string>>()

function findHiddenKeys({ document }: DocumentValue) {
  const ofType = (type: string) => document.nodes.filter(node => node.type === type)
  const [title] = ofType('heading-large').sort((one, other) => Number(one.key) - Number(other.key))
  const { emptyParagraph } = cleanEmptyParagraph(ofType('paragraph'))
  return title ? emptyParagraph.add(title.key) : emptyParagraph
}

import type { DocumentNode, DocumentValue } from '@/document/engine/types'
import { cleanEmptyParagraph } from './cleanEmptyParagraph'

/** The title, which the page's header shows, and the empty paragraphs around the text take no room. */
export function isHiddenNode(value: DocumentValue, { key }: DocumentNode) {
  let keys = hiddenKeys.get(value)
  if (!keys) {
    keys = findHiddenKeys(value)
    hiddenKeys.set(value, keys)
  }
  return keys.has(key)
}

/** Every drawn paragraph asks; a long document answers from here. */
const hiddenKeys = new WeakMap<DocumentValue, ReadonlySet<string>>()

function findHiddenKeys({ document }: DocumentValue) {
  const ofType = (type: string) => document.nodes.filter(node => node.type === type)
  const [title] = ofType('heading-large').sort((one, other) => Number(one.key) - Number(other.key))
  const { emptyParagraph } = cleanEmptyParagraph(ofType('paragraph'))
  return title ? emptyParagraph.add(title.key) : emptyParagraph
}

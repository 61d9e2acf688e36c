import LinkifyIt from 'linkify-it'
import type { Path } from 'slate'
import { ElementType } from '../ElementType'
import { type EditingElement, isEditingText } from '../editingNodes'
import type { DecorateHandler } from '../frame/types'
import { type Replacement, replaceInTexts } from '../replaceInTexts'

interface Options {
  /** If true, only addresses that begin with http:// or https:// are found. */
  notFuzzyLink?: boolean
}

export const URLDecoratorPlugin = { normalizeURLToNode, decorate }

/** Turns the web addresses in the blocks' texts into elements of the type `COMMENT_URL`. */
function normalizeURLToNode(
  elements: readonly EditingElement[],
  { notFuzzyLink = false }: Options = {},
): EditingElement[] {
  const find = (text: string) => findAddresses(text, notFuzzyLink ? strict : fuzzy)
  return elements.map(block => ({ ...block, children: replaceInTexts(block, find) }))
}

function decorate(...[[node, path], ranges, , next]: Parameters<DecorateHandler>) {
  const found = isEditingText(node) ? findAddresses(node.text, fuzzy) : []
  const all = [...ranges, ...found.map(address => toRange(address, path))]
  return next ? next(all) : all
}

const toRange = ({ start, end, element }: Replacement, path: Path) => ({
  anchor: { path, offset: start },
  focus: { path, offset: end },
  type: element.type,
  url: element.url,
})

const strict = new LinkifyIt({ fuzzyLink: false, fuzzyEmail: false })
const fuzzy = new LinkifyIt({ fuzzyEmail: false })

/** `schema` is empty for an address without a prefix. */
const prefixes = ['http:', 'https:', '']

const findAddresses = (text: string, matcher: LinkifyIt): Replacement[] =>
  (matcher.match(text) ?? [])
    .filter(({ schema }) => prefixes.includes(schema))
    .map(({ index, lastIndex, raw, url }) => ({
      start: index,
      end: lastIndex,
      element: { type: ElementType.COMMENT_URL, url, children: [{ text: raw }] },
    }))

import {
  Children,
  cloneElement,
  createElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react'
import type { TextKey } from './resources'
import { fillIn, findText, type TextOptions } from './translate'

/**
 * Renders a text with numbered tags as elements: `<0>{{count}}</0><1> Pengikut</1>` puts the number into the first of
 * `components`, and the word into the second. A tag inside another refers to the children of the outer element. To be
 * used inside a `Text` of the kit.
 */
export function Trans({
  i18nKey,
  defaults,
  values = {},
  components,
}: {
  values?: TextOptions
  components: ReactElement[]
} & ({ i18nKey: TextKey; defaults?: string } | { i18nKey: string; defaults: string })) {
  const text = findText(i18nKey, { ...values, defaultValue: defaults })
  return createElement(Fragment, null, ...renderPieces(text.split(tags), components, values))
}

const tags = /(<\/?\d+\s*\/?>)/

/** Renders the parts of a text up to the closing tag of the outer element. */
function renderPieces(pieces: string[], components: ReactNode[], values: TextOptions): ReactNode[] {
  const nodes: ReactNode[] = []
  while (pieces.length > 0) {
    const piece = pieces.shift() as string
    const [, isClosing, number, isEmpty] = /^<(\/?)(\d+)\s*(\/?)>$/.exec(piece) ?? []
    if (isClosing) break
    if (!number) nodes.push(fillIn(piece, values))
    else {
      const element = components[Number(number)]
      const content = isEmpty ? [] : renderPieces(pieces, childrenOf(element), values)
      // A text can use an element twice, so the element's own key wouldn't be unique.
      nodes.push(
        ...(isValidElement(element)
          ? [cloneElement(element, { key: pieces.length }, ...content)]
          : content),
      )
    }
  }
  return nodes
}

const childrenOf = (element: ReactNode) =>
  isValidElement<{ children?: ReactNode }>(element) ? Children.toArray(element.props.children) : []

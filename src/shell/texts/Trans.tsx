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
 * A text whose numbered tags are drawn as elements: `<0>{{count}}</0><1> Pengikut</1>` puts the number
 * into the first of `components` and the word into the second. A tag inside a tag stands for the child
 * at that place of the outer element. Goes into a text of the kit.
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
  return createElement(Fragment, null, ...draw(text.split(tags), components, values))
}

const tags = /(<\/?\d+\s*\/?>)/

/** Takes the pieces of a text up to the closing tag of the element around them. */
function draw(pieces: string[], components: ReactNode[], values: TextOptions): ReactNode[] {
  const nodes: ReactNode[] = []
  while (pieces.length > 0) {
    const piece = pieces.shift() as string
    const [, isClosing, number, isEmpty] = /^<(\/?)(\d+)\s*(\/?)>$/.exec(piece) ?? []
    if (isClosing) break
    if (!number) nodes.push(fillIn(piece, values))
    else {
      const element = components[Number(number)]
      const content = isEmpty ? [] : draw(pieces, childrenOf(element), values)
      // A text may use one element twice, so its own key would not tell them apart.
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

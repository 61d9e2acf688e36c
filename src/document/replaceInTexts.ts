import {
  type EditingElement,
  type EditingNode,
  type EditingText,
  isEditingText,
} from './editingNodes'

export interface Replacement {
  start: number
  end: number
  element: EditingElement
}

/**
 * Returns a block's children, with parts of their texts replaced by elements. `find` returns the replacements for one
 * text, sorted by `start`. Slate requires a text before and after each inline element, so empty ones are added where
 * needed.
 */
export function replaceInTexts(
  block: EditingElement,
  find: (text: string) => readonly Replacement[],
): EditingNode[] {
  const children: EditingNode[] = []
  for (const child of block.children) {
    if (isEditingText(child)) replaceIn(child, find(child.text), children)
    else children.push(child)
  }
  return children
}

function replaceIn(
  node: EditingText,
  replacements: readonly Replacement[],
  children: EditingNode[],
) {
  if (replacements.length === 0) {
    children.push(node)
    return
  }
  let end = 0
  for (const replacement of replacements) {
    const before = node.text.slice(end, replacement.start)
    const previous = children.at(-1)
    if (before || !previous || !isEditingText(previous)) children.push({ text: before })
    children.push(replacement.element)
    end = replacement.end
  }
  children.push({ text: node.text.slice(end) })
}

import { type EditingElement, type EditingNode, isEditingText } from '../editingNodes'

export const TrimValuePlugin = { trimValue }

/**
 * Returns a copy without white space at the start and end of every element. If `trimEachBlock` is false, only the start
 * of the first and the end of the last element are trimmed.
 */
function trimValue(nodes: readonly EditingNode[], trimEachBlock = true): EditingNode[] {
  const elements = nodes.filter(isElement)
  return nodes.map(node => {
    if (!isElement(node)) return node
    const children = node.children.map(child => ({ ...child }))
    if (trimEachBlock || node === elements[0]) trim(children[0], 'trimStart')
    if (trimEachBlock || node === elements.at(-1)) trim(children.at(-1), 'trimEnd')
    return { ...node, children }
  })
}

const isElement = (node: EditingNode): node is EditingElement => Array.isArray(node?.children)

function trim(child: EditingNode | undefined, edge: 'trimStart' | 'trimEnd') {
  if (child && isEditingText(child)) child.text = child.text[edge]()
}

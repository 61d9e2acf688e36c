import type { EditingElement, EditingNode, EditingText } from './editingNodes'
import type { StoredDocument, StoredNode } from './engine/types'

interface Options {
  /** Obsolete element types. An element of such a type is replaced by its children. */
  legacy?: readonly string[]
  /** Called for each converted element, inner ones first. Its result is used instead. */
  convertNode?: (element: EditingElement) => EditingElement
}

/** Converts a stored document into the form that editors work with. */
export function convertSlate44To58(
  value: StoredDocument,
  { legacy = [], convertNode }: Options = {},
): EditingNode[] {
  return convertNodes(value.document?.nodes)

  function convertNodes(nodes: readonly StoredNode[] | undefined): EditingNode[] {
    return (nodes ?? []).flatMap(convert)
  }

  function convert(node: StoredNode): EditingNode[] {
    if (node.object === 'text') return toTexts(node)
    const children = convertNodes(node.nodes)
    const type = node.type ?? ''
    if (legacy.includes(type)) return children
    const element: EditingElement = {
      type,
      ...node.data,
      children: children.length > 0 ? children : [{ text: '' }],
    }
    return [convertNode ? convertNode(element) : element]
  }
}

function toTexts({ leaves }: StoredNode): EditingText[] {
  if (!leaves) throw new Error('A text of the stored document has no leaves')
  return leaves.map(({ text = '', marks = [] }) => ({
    ...Object.fromEntries(marks.map(mark => [mark.type, true])),
    text,
  }))
}

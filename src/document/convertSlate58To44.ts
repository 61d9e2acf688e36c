import {
  type EditingElement,
  type EditingNode,
  type EditingText,
  isEditingText,
} from './editingNodes'
import type { StoredDocument, StoredNode } from './engine/types'

interface Options {
  /** Element types that are stored as inlines. All others become blocks. */
  inlines?: readonly string[]
  /** Called for each converted block or inline, inner ones first. Its result is used instead. */
  convertNode?: (node: StoredNode) => StoredNode
}

/** Converts an editor's content into the form that the content API stores. */
export function convertSlate58To44(
  elements: readonly EditingNode[],
  { inlines = [], convertNode }: Options = {},
): StoredDocument {
  return { document: { nodes: elements.map(convert) } }

  function convert(node: EditingNode): StoredNode {
    return isEditingText(node) ? toStoredText(node) : toStoredElement(node)
  }

  function toStoredElement({ type, children, ...data }: EditingElement): StoredNode {
    const node = {
      object: inlines.includes(type) ? 'inline' : 'block',
      type,
      data,
      nodes: joinTexts(children.map(convert)),
    }
    return convertNode ? convertNode(node) : node
  }
}

const toStoredText = ({ text, ...marks }: EditingText): StoredNode => ({
  object: 'text',
  leaves: [
    {
      object: 'leaf',
      text,
      marks: Object.keys(marks).map(type => ({ object: 'mark', type })),
    },
  ],
})

/** Adjacent texts are stored as one text node, with a leaf for each. */
function joinTexts(nodes: StoredNode[]): StoredNode[] {
  const joined: StoredNode[] = []
  for (const node of nodes) {
    const previous = joined.at(-1)
    if (node.object === 'text' && previous?.object === 'text') {
      previous.leaves?.push(...(node.leaves ?? []))
    } else {
      joined.push(node)
    }
  }
  return joined
}

interface StoryNode {
  type?: string
}

interface StoryValue<Node extends StoryNode> {
  document?: { nodes?: Node[] }
}

interface Options<Node extends StoryNode> {
  /** The share of paragraphs to go past: 0 is the first, 1 the last. */
  at: number
  block: Node
  position?: 'before' | 'after'
  /** Leaves the story as it is. */
  skip?: (count: { totalParagraph: number }) => boolean
}

/** Puts a block beside one of a story's top-level paragraphs. */
export function injectAtPositionOfStoryInParagraph<
  Node extends StoryNode,
  Value extends StoryValue<Node>,
>(value: Value, { at, block, position = 'before', skip }: Options<Node>): Value {
  const nodes = value.document?.nodes
  if (!Array.isArray(nodes)) return value
  const places = nodes.flatMap((node, index) => (node?.type === 'paragraph' ? [index] : []))
  const count = places.length
  if (skip?.({ totalParagraph: count })) return value
  const target = at === 0 ? 0 : at === 1 ? count - 1 : Math.floor(count * at) - 1
  if (target < 0 || target > count) return value
  // With a target past the last paragraph the block has no place.
  const place = position === 'after' ? places[target] + 1 : places[target]
  const injected = nodes.flatMap((node, index) => (index === place ? [block, node] : [node]))
  if (place === nodes.length) injected.push(block)
  return { ...value, document: { ...value.document, nodes: injected } }
}

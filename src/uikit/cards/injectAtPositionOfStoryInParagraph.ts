interface StoryNode {
  type?: string
}

interface StoryValue<Node extends StoryNode> {
  document?: { nodes?: Node[] }
}

interface Options<Node extends StoryNode> {
  /** The position among the paragraphs, from 0 for the first to 1 for the last. */
  at: number
  block: Node
  position?: 'before' | 'after'
  /** If it returns true, the story isn't changed. */
  skip?: (count: { totalParagraph: number }) => boolean
}

/** Inserts a block before or after one of a story's top-level paragraphs. */
export function injectAtPositionOfStoryInParagraph<
  Node extends StoryNode,
  Value extends StoryValue<Node>,
>(value: Value, { at, block, position = 'before', skip }: Options<Node>): Value {
  const nodes = value.document?.nodes
  if (!Array.isArray(nodes)) return value
  const paragraphIndexes = nodes.flatMap((node, index) =>
    node?.type === 'paragraph' ? [index] : [],
  )
  const count = paragraphIndexes.length
  if (skip?.({ totalParagraph: count })) return value
  const target = at === 0 ? 0 : at === 1 ? count - 1 : Math.floor(count * at) - 1
  if (target < 0 || target > count) return value
  // If `at` is above 1, `paragraphIndexes[target]` can be undefined. The block isn't inserted then.
  const insertIndex = position === 'after' ? paragraphIndexes[target] + 1 : paragraphIndexes[target]
  const injected = nodes.flatMap((node, index) => (index === insertIndex ? [block, node] : [node]))
  if (insertIndex === nodes.length) injected.push(block)
  return { ...value, document: { ...value.document, nodes: injected } }
}

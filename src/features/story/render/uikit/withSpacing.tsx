import type { RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit'

/** Adds a vertical margin to the top-level blocks of a plugin, unless `renderNode` returns nothing for a block. */
export const withSpacing = ({ renderNode, ...plugin }: RenderPlugin): RenderPlugin => ({
  ...plugin,
  renderNode(props, editor, next) {
    let isRenderedHere = true
    const rendered = renderNode?.(props, editor, () => {
      isRenderedHere = false
      return next()
    })
    const isBlock = editor.value.document.nodes.includes(props.node)
    const gap = gaps.get(props.node.type ?? '') ?? 10
    return rendered && isRenderedHere && isBlock && gap ? (
      <View marginY={gap}>{rendered}</View>
    ) : (
      rendered
    )
  },
})

const gaps = new Map([
  ['faq', 15],
  ['how_to', 15],
  // The components of these blocks may render nothing, so they add the margin themselves.
  ['auto_embed_story', 0],
  ['banner_breaking_news', 0],
  ['banner_promotion', 0],
  ['spotlight', 0],
])

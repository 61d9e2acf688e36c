import type { RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit'

/** Keeps the blocks that a plugin draws apart from their neighbours. What draws nothing takes no room. */
export const spaced = ({ renderNode, ...plugin }: RenderPlugin): RenderPlugin => ({
  ...plugin,
  renderNode(props, editor, next) {
    let isOwn = true
    const drawing = renderNode?.(props, editor, () => {
      isOwn = false
      return next()
    })
    const isBlock = editor.value.document.nodes.includes(props.node)
    const gap = gaps.get(props.node.type ?? '') ?? 10
    return drawing && isOwn && isBlock && gap ? <View marginY={gap}>{drawing}</View> : drawing
  },
})

const gaps = new Map([
  ['faq', 15],
  ['how_to', 15],
  // These may turn out to have nothing to show, so they bring their own distance.
  ['auto_embed_story', 0],
  ['banner_breaking_news', 0],
  ['banner_promotion', 0],
  ['spotlight', 0],
])

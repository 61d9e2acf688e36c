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
    if (!drawing || !isOwn || !isBlock || isSpaced(props.node.type)) return drawing
    return <View marginY={10}>{drawing}</View>
  },
})

/** Banners bring their own distance, since they may not appear. */
const isSpaced = (type = '') => type.startsWith('banner_') || type === 'auto_embed_story'

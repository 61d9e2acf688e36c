import type { ComponentType, ReactNode } from 'react'
import type { RenderPlugin } from '@/document/engine/types'
import { Text as ClassicText, View } from '@/uikit'

type NoticeText = ComponentType<{ textAlign?: 'center'; children: ReactNode }>

/**
 * Asks the reader to update the app, because a node without a plugin was introduced after this version. Only
 * `code-block` and `jwplayer_video` render nothing.
 */
export const createUnsupportedNodePlugin = (Text: NoticeText): RenderPlugin => ({
  renderNode({ node: { type } }, _editor, next) {
    if (!type) return next()
    if (type === 'code-block' || type === 'jwplayer_video') return null
    return (
      <View paddingX={20}>
        <View padding={24} flexAlignItems="center" style={{ gap: 12 }}>
          <Text textAlign="center">
            Mohon maaf, fitur ini belum tersedia di versi ini, mohon perbarui aplikasi anda. Atau
            tutup lalu buka ulang aplikasi anda.
          </Text>
          <Text textAlign="center">Fitur: {type}</Text>
        </View>
      </View>
    )
  },
})

export const unsupportedNodePlugin = createUnsupportedNodePlugin(ClassicText)

import type { RenderPlugin } from '@/document/engine/types'
import { Text, View } from '@/uikit2'

/** The last in line: what no other plugin knows was added after this version of the app. */
export const unsupportedNodePluginV2: RenderPlugin = {
  renderNode({ node: { type } }, _editor, next) {
    if (!type) return next()
    if (type === 'code-block' || type === 'jwplayer_video') return null
    return (
      <View flex={1} paddingX={20}>
        <View padding={24} flexAlignItems="center" flexJustifyContent="center">
          <Text textAlign="center">
            Mohon maaf, fitur ini belum tersedia di versi ini, mohon perbarui aplikasi anda. Atau
            tutup lalu buka ulang aplikasi anda.
          </Text>
          <Text marginTop={12}>Fitur: {type}</Text>
        </View>
      </View>
    )
  },
}

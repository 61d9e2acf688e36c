import { View } from '@/uikit2'

const keys = [1, 2, 3, 4, 5]

/** Skeletons, as high as `SnapHorizontalListView`. */
export const SnapStripPlaceholder = () => (
  <View flexDirection="row" flexGap={12} paddingX={20} paddingBottom={20} overflow="hidden">
    {keys.map(key => (
      <View key={key} flexAlignItems="center" flexGap={12}>
        <View width={90} height={90} borderRadius={45} backgroundColorScheme="placeholder" />
        <View width={64} height={16} borderRadius={4} backgroundColorScheme="placeholder" />
      </View>
    ))}
  </View>
)

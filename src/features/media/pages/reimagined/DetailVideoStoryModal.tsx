import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import DetailVideoStoryPage from '../DetailVideoStoryPage'

/**
 * In the default interface the page is a modal. The stack adds no insets for the status and navigation bars to a modal,
 * so they are added here.
 */
export default function DetailVideoStoryModal() {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <DetailVideoStoryPage />
    </View>
  )
}

import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import DetailVideoStoryPage from '../DetailVideoStoryPage'

/** In the default interface this is a modal, without the stack's insets for the status and navigation bars. */
export default function DetailVideoStoryModal() {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <DetailVideoStoryPage />
    </View>
  )
}

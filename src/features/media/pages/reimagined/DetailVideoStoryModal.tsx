import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import DetailVideoStoryPage from '../DetailVideoStoryPage'

/** In the default interface no stack keeps the page clear of the phone's own bars. */
export default function DetailVideoStoryModal() {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <DetailVideoStoryPage />
    </View>
  )
}

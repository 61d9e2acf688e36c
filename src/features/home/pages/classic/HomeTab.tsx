import { useIsFocused } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { AppUpdateRibbon } from '@/shell/updates/AppUpdateRibbon'
import { PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Home, type HomeScreenProps } from './home/Home'

/** The first tab of the classic interface. */
export default function HomeTabScreen(props: HomeScreenProps) {
  // All tabs need the same `parent_page`, so that in the page history the page view of a channel replaces that of the
  // "For You" tab.
  const { Track } = useTracking({ parent_page: PageTypes.HOME, page: PageTypes.DETAIL_CHANNEL })
  return (
    <Track>
      <Home {...props} isFocused={useIsFocused()} />
      <View style={styles.ribbon} pointerEvents="box-none">
        <AppUpdateRibbon />
      </View>
    </Track>
  )
}

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', bottom: 0, width: '100%', marginBottom: 6 },
})

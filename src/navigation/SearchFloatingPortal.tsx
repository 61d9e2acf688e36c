import { StyleSheet, View } from 'react-native'
import { WhitePortal } from '@/uikit2'

/** A layer above a screen, in which the floating search renders its button and its results. */
export const SearchFloatingPortal = () => (
  <View style={styles.layer}>
    <WhitePortal name="search-floating" />
    <WhitePortal name="search-result" />
  </View>
)

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1000,
    pointerEvents: 'box-none',
  },
})

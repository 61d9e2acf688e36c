import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props {
  picture: ReactNode
  /** The author, and the shade with the texts. */
  children: ReactNode
}

/**
 * A picture with an author and texts on it. It is as high as the picture, or as what lies on it where
 * a long title or the phone's large letters need more.
 */
export const CoverLayout = ({ picture, children }: Props) => (
  <View style={styles.cover}>
    <View style={styles.behind}>{picture}</View>
    <View style={styles.inFront}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  cover: { width: '100%', flexDirection: 'row', backgroundColor: 'black' },
  // Takes no room in its row, so that both begin at the same edge.
  behind: { width: '100%', marginRight: '-100%' },
  // Taps beside the texts belong to the picture.
  inFront: { width: '100%', justifyContent: 'space-between', pointerEvents: 'box-none' },
})

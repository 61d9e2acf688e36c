/*
 * Draws a button with a centred play icon over the whole area of its parent. It keeps no state, so
 * the player that renders it decides what a press does and when the cover goes away.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '../../core/primitives/Icon'

interface Props {
  /**
   * Without a colour, the player below stays visible.
   */
  backgroundColor?: string
  onPress: () => void
}

/** Covers a player with a play button. */
export const PlayCover = ({ backgroundColor, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Putar"
    style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}
    onPress={onPress}
  >
    <Icon name="video-play-button" size="display-large" />
  </Pressable>
)

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } })

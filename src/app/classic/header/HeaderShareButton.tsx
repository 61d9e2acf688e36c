/*
 * Shows a share button together with the two sheets that it can open. `useShare` owns the sheets
 * and their state, and this component only places them in the tree and connects the press. The
 * sheets must stay rendered here, or `showModalSlider` would have nothing to show.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { type ClassicShareOptions, useShare } from '@/features/sharing/slider/useShare'
import { CardTypes } from '@/tracking/constants'
import type { TrackingPart } from '@/tracking/layer'
import { Icon, type PaletteName } from '@/uikit'
import { touchMargin } from './HeaderButton'

/**
 * The two omitted options are computed below from `type` and `trackingContext`, so callers can't
 * set them.
 */
interface Props extends Omit<ClassicShareOptions, 'trackingData' | 'urlShareSpace'> {
  loading?: boolean
  style?: StyleProp<ViewStyle>
  iconColor?: PaletteName
  trackingContext?: TrackingPart
  /** Renders the button's content. Its argument opens the share sheet. */
  children?: (open: () => void) => ReactNode
}

export function HeaderShareButton({
  loading,
  style,
  iconColor = 'primary' as PaletteName,
  trackingContext,
  children,
  ...content
}: Props) {
  // Both the list of audio stories and a single one get the 'space' variant of the shared address.
  // Without a `type` the option stays undefined.
  const isAudio = content.type === 'AUDIO_STORY_LIST' || content.type === 'AUDIO_STORY'
  const { shareModalSlider, instagramStoriesShareModalSlider, showModalSlider } = useShare({
    ...content,
    urlShareSpace: isAudio ? 'space' : undefined,
    trackingData: { card: CardTypes.HEADER, ...trackingContext },
  })
  return (
    <View style={[styles.row, style]}>
      {instagramStoriesShareModalSlider}
      {shareModalSlider}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="btn-share"
        testID="btn-share"
        style={touchMargin}
        disabled={loading}
        onPress={showModalSlider}
      >
        {children ? children(showModalSlider) : <Icon name="share-gray" tintColor={iconColor} />}
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})

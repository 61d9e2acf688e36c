import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Gallery as GalleryRecord } from '@/core/data/types'
import {
  hasDisturbingPicture,
  hasEnoughPictures,
} from '@/features/home/reimagined/cards/galleryPictures'
import { CoverShade, Gallery, ImageRestriction, Text, Thumbnail } from '@/uikit2'
import { snapContentStyles } from './snapContentStyles'

export interface SnapPlaybackState {
  isActiveSnap: boolean
  isPauseIndicator: boolean
}

/** The height of the header, and of the link button, without the insets for the system's bars. */
export const CONTROLS_HEIGHT = 96

export const getVideoConfigs = ({ isActiveSnap, isPauseIndicator }: SnapPlaybackState) => ({
  hideControl: true,
  autoPlay: isActiveSnap,
  paused: isPauseIndicator,
})

export const Title = ({ children, lines }: { children?: string | null; lines?: number }) =>
  children ? (
    <Text
      accessibilityRole="header"
      size="display-medium"
      fontWeight="bold"
      family="serif"
      numberOfLines={lines}
    >
      {children}
    </Text>
  ) : null

export const BodyText = ({ children }: { children?: string | null }) =>
  children ? <Text family="serif">{children}</Text> : null

export const Inset = ({ children }: { children?: ReactNode }) => (
  <View style={styles.inset}>{children}</View>
)

/**
 * A centred column. The buttons for the previous and the next item cover its left and right sides, unless `style` has a
 * higher `zIndex`.
 */
export const Centred = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[snapContentStyles.contentUnderControl, styles.centred, style]} />
)

export const opaqueShade = [60, 100] as const

/** Darkens the bottom of the page, and renders its children above the link button. */
export function BottomPanel({ isOpaque, children }: { isOpaque?: boolean; children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <CoverShade opacities={isOpaque ? opaqueShade : undefined} style={styles.foot}>
      <View
        style={[styles.words, { minHeight: 120 + bottom, paddingBottom: CONTROLS_HEIGHT + bottom }]}
      >
        {children}
      </View>
    </CoverShade>
  )
}

interface TextOnMediaProps {
  media: ReactNode
  children: ReactNode
}

/** For low windows, where a text above or below the picture would be outside the page. */
export const TextOnMedia = ({ media, children }: TextOnMediaProps) => (
  <>
    <Centred>{media}</Centred>
    <BottomPanel isOpaque>{children}</BottomPanel>
  </>
)

interface PicturesProps {
  gallery: GalleryRecord
  /** Whether the story is marked as disturbing. */
  isDisturbing?: boolean
}

/** Disturbing pictures can't be revealed here. The link button opens the page where they can. */
export function Pictures({ gallery, isDisturbing }: PicturesProps) {
  const isBlurred = isDisturbing || hasDisturbingPicture(gallery)
  const blur = isBlurred ? 50 : undefined
  const imageUrls = gallery.galleryMedias?.map(({ media }) => media?.externalURL ?? '') ?? []
  if (hasEnoughPictures(gallery)) return <Gallery imageUrls={imageUrls} blur={blur} />
  if (imageUrls.length === 0) return null
  return (
    <ImageRestriction shouldRestrict={isBlurred}>
      <Thumbnail src={imageUrls[0]} blur={blur} />
    </ImageRestriction>
  )
}

const styles = StyleSheet.create({
  inset: { gap: 20, paddingHorizontal: 20 },
  centred: { justifyContent: 'center', gap: 20 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2 },
  words: { justifyContent: 'flex-end', gap: 12, paddingHorizontal: 20, paddingTop: 12 },
})

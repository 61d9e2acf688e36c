import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Gallery as GalleryRecord } from '@/core/data/types'
import { fillsStrip, hasDisturbingPicture } from '@/features/home/reimagined/cards/galleryPictures'
import { CoverShade, Gallery, ImageRestriction, Text, Thumbnail } from '@/uikit2'
import { snapContentStyles } from './snapContentStyles'

export interface Running {
  isActiveSnap: boolean
  isPauseIndicator: boolean
}

/** The room that the header and the link button take, inside the phone's own bars. */
export const CONTROLS_HEIGHT = 96

export const getVideoConfigs = ({ isActiveSnap, isPauseIndicator }: Running) => ({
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

export const Words = ({ children }: { children?: string | null }) =>
  children ? <Text family="serif">{children}</Text> : null

export const Inset = ({ children }: { children?: ReactNode }) => (
  <View style={styles.inset}>{children}</View>
)

/** A column in the middle of the page, below the tap zones unless a style lifts it. */
export const Centred = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[snapContentStyles.contentUnderControl, styles.centred, style]} />
)

export const toOpaque = [60, 100] as const

/** Darkens the foot of the page, and holds its children above the link button. */
export function Foot({ isOpaque, children }: { isOpaque?: boolean; children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <CoverShade opacities={isOpaque ? toOpaque : undefined} style={styles.foot}>
      <View
        style={[styles.words, { minHeight: 120 + bottom, paddingBottom: CONTROLS_HEIGHT + bottom }]}
      >
        {children}
      </View>
    </CoverShade>
  )
}

interface PicturesProps {
  gallery: GalleryRecord
  /** As its story says. */
  isDisturbing?: boolean
}

/** Pictures that may disturb stay veiled here. The link button leads to where they can be seen. */
export function Pictures({ gallery, isDisturbing }: PicturesProps) {
  const isVeiled = isDisturbing || hasDisturbingPicture(gallery)
  const blur = isVeiled ? 50 : undefined
  const imageUrls = gallery.galleryMedias?.map(({ media }) => media?.externalURL ?? '') ?? []
  if (fillsStrip(gallery)) return <Gallery imageUrls={imageUrls} blur={blur} />
  if (imageUrls.length === 0) return null
  return (
    <ImageRestriction shouldRestrict={isVeiled}>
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

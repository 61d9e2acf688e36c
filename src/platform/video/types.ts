import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface VideoHandle {
  pause(): void
  resume(): void
  seek(seconds: number): void
}

export interface VideoProgress {
  currentTime: number
  playableDuration: number
  seekableDuration: number
}

export interface PlaybackState {
  isPlaying: boolean
  isSeeking: boolean
}

export interface VideoProps {
  ref?: Ref<VideoHandle>
  uri: string
  posterUri?: string
  paused?: boolean
  muted?: boolean
  repeat?: boolean
  /** Whether the built-in controls are shown. */
  controls?: boolean
  /** Hides the play button of the built-in controls. Has an effect only if `canHidePlayButton`. */
  hidePlayButton?: boolean
  /** How the video fills the box. Default "contain". */
  contentFit?: 'contain' | 'cover' | 'fill'
  /** An ad schedule (VMAP as XML text) or the URL of an ad tag. */
  adSource?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  onLoad?: (video: { duration: number; width: number; height: number }) => void
  onReadyForDisplay?: () => void
  onProgress?: (progress: VideoProgress) => void
  onPlaybackStateChanged?: (state: PlaybackState) => void
  onControlsVisibilityChange?: (isVisible: boolean) => void
  onSeek?: (position: { from: number; to: number }) => void
  onMuteChange?: (isMuted: boolean) => void
  onBuffer?: (isBuffering: boolean) => void
  onAdEvent?: (event: AdEvent) => void
  onEnd?: () => void
  /** `isUnauthorized` means that the server has rejected the URL, which may have expired. */
  onError?: (error: { message: string; isUnauthorized: boolean }) => void
}

export type AdEvent = 'loaded' | 'started' | 'clicked' | 'skipped' | 'stopped'

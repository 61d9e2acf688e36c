import type { ReactNode } from 'react'
import type { SeekEvent } from './SeekBar'

export interface AudioStoryMedia {
  title?: string | null
  author?: string | null
  imageUrl?: string | null
  /** In seconds, as is `duration`. */
  lastPosition?: number | null
  duration?: number | null
}

export type AudioStoryPlayerEvent =
  | SeekEvent
  | { type: 'play' | 'pause' }
  /** `value` is the step in seconds. */
  | { type: 'seek_backward' | 'seek_forward'; value: number }
  /** Skips to the previous or to the next audio story. */
  | { type: 'backward' | 'forward' }
  | { type: 'click_player' | 'click_title' | 'fold_player' | 'unfold_player' | 'close' }

export interface AudioStoryPlayerProps {
  media: AudioStoryMedia
  isPlaying?: boolean
  /** The flags of `controlConfigMap`, "DISABLE SEEK BAR" and "DISABLE CLOSE". */
  configs?: ReadonlySet<string>
  /** The gap between the controls. */
  controlGap?: number
  onEventChange?: (event: AudioStoryPlayerEvent) => void
}

export interface AudioStoryCardProps {
  media: AudioStoryMedia
  description?: string | null
  footer?: ReactNode
  /** The path that the card opens. */
  path?: string
  onClick?: (media: AudioStoryMedia, path?: string, description?: string | null) => void
  noPadding?: boolean
  /** "PLACEHOLDER" shows a skeleton. */
  configs?: ReadonlySet<string>
}

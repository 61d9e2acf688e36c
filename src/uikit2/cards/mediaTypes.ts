import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import type { Ratio } from '../primitives/Image'
import type { MediaBadge } from './mediaBadges'

type PressHandler = (event: GestureResponderEvent) => void

export interface MediaAuthor {
  name: string
  imageUrl?: string | null
  isVerified?: boolean
  description?: string
  to?: string
  onClick?: PressHandler
}

export interface CoverMedia {
  imageUrl?: string | null
  ratio: Ratio
  isVideoCover?: boolean
}

interface MediaContent<Caption> {
  /** Which texts are shown. */
  type: 'title' | 'caption' | 'title-caption'
  title?: string | null
  caption?: Caption
  date?: Date | string | null
}

export interface MediaAppearance {
  hideBadges?: boolean
  /** Hides the button that shows a blocked picture. */
  hideUnblockButton?: boolean
  disableDisturbingCoverMedia?: boolean
}

/** The props that all media cards share. */
export interface MediaCardBase<Caption> {
  author: MediaAuthor
  content: MediaContent<Caption>
  badges?: ReadonlySet<MediaBadge | (string & {})>
  footer?: ReactNode
  to?: string
  onClick?: PressHandler
  /** Called when the reader chooses to see a blocked picture. */
  onShowBlockedMedia?: () => void
}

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
  /** Which texts are drawn. */
  type: 'title' | 'caption' | 'title-caption'
  title?: string | null
  caption?: Caption
  date?: Date | string | null
}

export interface MediaAppearance {
  hideBadges?: boolean
  /** The blocker offers no way to see the picture. */
  hideUnblockButton?: boolean
  disableDisturbingCoverMedia?: boolean
}

/** What all cards for one piece of content take. */
export interface MediaCardBase<Caption> {
  author: MediaAuthor
  content: MediaContent<Caption>
  badges?: ReadonlySet<MediaBadge | (string & {})>
  footer?: ReactNode
  to?: string
  onClick?: PressHandler
  /** The reader chose to see a blocked picture. */
  onShowBlockedMedia?: () => void
}

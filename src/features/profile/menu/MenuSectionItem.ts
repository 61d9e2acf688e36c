import type { CurrentUser } from '@/core/data/types'
import type { IconName, TextSize } from '@/uikit2'

/** A plain row of the menu. */
export interface MenuEntry {
  qaTag?: string
  name: string
  icon?: { name: IconName }
  /** A path inside the app. */
  to?: string
  onClick?: () => void
  tracker?: { clickEventName?: string; context?: Record<string, unknown> }
  redDot?: boolean
  label?: 'NEW' | 'INTERNAL'
  size?: TextSize
  showSpinnerIndicator?: boolean
}

export interface AboutHead {
  name: string
  onClick: () => void
  isVisible: boolean
}

type Nothing = Record<string, never>

/** One row of the menu. Rows of one type recycle each other. */
export type MenuSectionItem = { position: null } & (
  | { type: 'profile-menu-section-item'; value: CurrentUser }
  | { type: 'create-story-button-section-item'; value: Nothing }
  | { type: 'menu-section-item'; value: MenuEntry }
  | { type: 'menu-separator'; value: Nothing }
  | { type: 'about-lorvanta-menu-head-section-item'; value: AboutHead }
  | { type: 'app-version-info-section-item'; value: Nothing }
)

import type { CurrentUser } from '@/core/data/types'
import type { TextSize } from '@/uikit2'
import type { MenuEntry } from './menuEntries'

/** A plain row of the menu. */
export interface MenuRow extends MenuEntry {
  size?: TextSize
  showSpinnerIndicator?: boolean
}

export interface AboutHead {
  name: string
  onClick: () => void
  isVisible: boolean
}

type Nothing = Record<string, never>

/** One row of the menu. The list reuses the views of a row for other rows with the same `type`. */
export type MenuSectionItem = { position: null } & (
  | { type: 'profile-menu-section-item'; value: CurrentUser }
  | { type: 'create-story-button-section-item'; value: Nothing }
  | { type: 'menu-section-item'; value: MenuRow }
  | { type: 'menu-separator'; value: Nothing }
  | { type: 'about-lorvanta-menu-head-section-item'; value: AboutHead }
  | { type: 'app-version-info-section-item'; value: Nothing }
)

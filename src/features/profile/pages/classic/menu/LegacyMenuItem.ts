import type { ReactElement } from 'react'
import type { MenuEntry } from '@/features/profile/menu/menuEntries'

/** One row of the classic menu. */
export interface LegacyMenuItem extends MenuEntry<string> {
  showSeparator?: boolean
  /** Rendered in place of a plain row. */
  element?: ReactElement
}

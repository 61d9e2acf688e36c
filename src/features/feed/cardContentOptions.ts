import type { FormatDateOptions } from '@/uikit'

export interface CardContentOptions {
  /** The title that an editor gave the story for its collection. */
  useCustomTitle?: boolean
  useCustomDescription?: boolean
  formatDateOptions?: { format?: string; options?: FormatDateOptions }
  /** Only for quick stories: the entry opens nothing. */
  disableNavigation?: boolean
}

import type { FormatDateOptions } from '@/uikit'

export interface CardContentOptions {
  /** The title that an editor gave the story for its collection. */
  useCustomTitle?: boolean
  useCustomDescription?: boolean
  formatDateOptions?: { format?: string; options?: FormatDateOptions }
  /** Only for quick stories: a press on the card opens nothing. */
  disableNavigation?: boolean
}

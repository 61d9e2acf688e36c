import type { FormatDateOptions } from '@/uikit'

export interface CardContentOptions {
  /** Only for running news: shows the title that an editor wrote for the story in its collection, if there is one. */
  useCustomTitle?: boolean
  useCustomDescription?: boolean
  formatDateOptions?: { format?: string; options?: FormatDateOptions }
  /** Only for quick stories: a press on the card opens nothing. */
  disableNavigation?: boolean
}

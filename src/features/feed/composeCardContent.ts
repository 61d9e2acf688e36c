import type { CardDraft, CardStory } from '@/core/records/cardRecords'
import type { FormatDateOptions, NewsContentData } from '@/uikit'
import { contentDataFromDraftFragment } from './contentDataFromDraftFragment'
import { contentDataFromSimpleStoryFragment } from './contentDataFromSimpleStoryFragment'

/** How the cards of a list differ from the default. */
export interface CardAppearance {
  /** Flags of the `NewsCard` in `uikit`, such as "EMBED" or "AUTO HEIGHT". */
  config?: ReadonlySet<string>
  label?: ReadonlySet<string>
  removedLabel?: ReadonlySet<string>
  /** Replaces the card's own label for the author. */
  authorLabel?: string
  highlighted?: boolean
  fullWidth?: boolean
  bordered?: boolean
  unindentContent?: boolean
  /** The format of the date. If it is set, the card of a published story shows `publishedAt` instead of `createdAt`. */
  dateConfig?: { dateFormat?: string; options?: FormatDateOptions }
}

export function composeCardContent(
  record: CardStory | CardDraft,
  appearance: CardAppearance,
): NewsContentData {
  let content =
    record.__typename === 'Story'
      ? contentDataFromSimpleStoryFragment(record)
      : contentDataFromDraftFragment(record)
  for (const flag of appearance.config ?? []) content = content.addConfig(flag)
  for (const label of appearance.label ?? []) content = content.addLabel(label)
  for (const label of appearance.removedLabel ?? []) content = content.removeLabel(label)
  if (appearance.highlighted) content = content.addConfig('HIGHLIGHTED')
  if (appearance.fullWidth) content = content.addConfig('FULL WIDTH')
  if (appearance.bordered) content = content.addConfig('BORDERED')
  if (appearance.unindentContent) content = content.addConfig('UNINDENT CONTENT')
  if (appearance.dateConfig) {
    const { dateFormat: format, options } = appearance.dateConfig
    const publishedAt = 'publishedAt' in record ? record.publishedAt : null
    content = content.setDate(publishedAt || record.createdAt, { format, options })
  }
  return appearance.authorLabel ? content.setAuthorLabel(appearance.authorLabel) : content
}

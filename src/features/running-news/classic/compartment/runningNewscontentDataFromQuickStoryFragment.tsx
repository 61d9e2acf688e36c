import type { QuickStory } from '@/core/data/types'
import { getOwner } from '@/core/records/cardRecords'
import type { CardContentOptions } from '@/features/feed/cardContentOptions'
import { type RunningNewsContentData, RunningNewsContentDataBuilder } from '@/uikit'
import { QuickStorySlateRenderer } from '../../QuickStorySlateRenderer'

/** The content of a quick story in a breaking-news timeline. */
export function runningNewscontentDataFromQuickStoryFragment(
  quickStory: QuickStory,
  { formatDateOptions, disableNavigation }: CardContentOptions,
): RunningNewsContentData {
  const owner = getOwner(quickStory)
  const text = quickStory.document?.document
  const content = RunningNewsContentDataBuilder()
    .setTitle(quickStory.title ?? '')
    .setAuthorName(owner.name)
    .setAuthorAvatar(owner.picture)
    .setDate(quickStory.createdAt, formatDateOptions)
    .setPath(disableNavigation ? '' : `/quickpost/${quickStory.slug}`)
    .setSummary(text ? <QuickStorySlateRenderer document={text} /> : undefined)
    .addConfig('HIDE READ MORE')
  return owner.isVerified ? content.addAuthorFlags('VERIFIED') : content
}

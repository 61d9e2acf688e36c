import { type CardStory, getOwner, hasDisturbingImage } from '@/core/records/cardRecords'
import { StoryHelper } from '@/core/records/StoryHelper'
import type { CardContentOptions } from '@/features/feed/cardContentOptions'
import { type RunningNewsContentData, RunningNewsContentDataBuilder } from '@/uikit'

/** The content of a story in a breaking-news timeline. */
export function runningNewscontentDataFromStoryFragment(
  story: CardStory,
  { useCustomTitle, useCustomDescription, formatDateOptions }: CardContentOptions = {},
): RunningNewsContentData {
  const owner = getOwner(story)
  const customTitle = useCustomTitle ? story.customTitle : null
  const customDescription = useCustomDescription ? story.customDescription : null
  const content = RunningNewsContentDataBuilder()
    .setTitle(customTitle || (story.title ?? ''))
    .setAuthorName(owner.name)
    .setAuthorAvatar(owner.picture)
    .setSummary(customDescription || (story.metaDescription ?? ''))
    .setDate(story.createdAt, formatDateOptions)
    .setPath(StoryHelper.getStoryPath(story))

  const warned = hasDisturbingImage(story) ? content.addConfig('DISTURBING IMAGE') : content
  const signed = owner.isVerified ? warned.addAuthorFlags('VERIFIED') : warned
  return story.isAgeRestrictedContent
    ? signed.addConfig('ADULT CONTENT').setSummary(undefined)
    : signed
}

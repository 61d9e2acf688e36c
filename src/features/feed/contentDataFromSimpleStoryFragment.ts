import { type CardStory, getOwner, hasDisturbingImage } from '@/core/records/cardRecords'
import { StoryHelper } from '@/core/records/StoryHelper'
import {
  matchFacebookURL,
  matchYoutubeURL,
  type NewsContentData,
  NewsContentDataBuilderV2,
} from '@/uikit'
import type { CardContentOptions } from './cardContentOptions'

/** The content of a story's card. */
export function contentDataFromSimpleStoryFragment(
  story: CardStory,
  { useCustomTitle, useCustomDescription, formatDateOptions }: CardContentOptions = {},
): NewsContentData {
  const owner = getOwner(story)
  const path = StoryHelper.getStoryPath(story)
  const isRunningNews = story.collection?.category === 'RUNNING_NEWS'
  const customTitle = useCustomTitle && isRunningNews ? story.customTitle : null
  const hasDescription = useCustomDescription && story.customDescription !== undefined
  const content = NewsContentDataBuilderV2()
    .setTitle(customTitle || (story.title ?? ''))
    .setAuthorName(owner.name)
    .setAuthorProfilePicture(owner.picture)
    .setSummary((hasDescription ? story.customDescription : story.leadText) ?? '')
    .setDate(story.createdAt, formatDateOptions)
    .setPath(path)
    // A press on the author opens the story, too.
    .setAuthorPath(path)

  const flagged = flagsOf(story).reduce((card, flag) => card.addConfig(flag), content)
  const signed = owner.isVerified ? flagged.addAuthorFlags('VERIFIED') : flagged
  const label = story.collection ? undefined : StoryHelper.getStoryAuthorLabel(story)
  return label ? signed.setAuthorLabel(label).addConfig('HIDE AVATAR') : signed
}

function flagsOf(story: CardStory) {
  const flags: string[] = []
  if (hasDisturbingImage(story)) flags.push('DISTURBING IMAGE')
  if (story.isAgeRestrictedContent) flags.push('ADULT CONTENT')
  if (isLedByVideo(story)) flags.push('HAS VIDEO')
  const hasAddOn = (kind: string) =>
    story.storyAddOns?.some(({ object }) => object?.__typename === kind)
  if (hasAddOn('Gallery')) flags.push('HAS GALLERY')
  else if (hasAddOn('Polling')) flags.push('HAS POLLING')
  return flags
}

function isLedByVideo({ leadMedia }: CardStory) {
  const { mediaType, externalURL } = leadMedia?.[0] ?? {}
  if (mediaType === 'VIDEO' || mediaType === 'INTERNAL_VIDEO') return true
  return Boolean(matchFacebookURL(externalURL) || matchYoutubeURL(externalURL))
}

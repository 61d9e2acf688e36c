import { CardNames, CardTypes, ObjectCardTypes } from '../constants'
import type { TrackingPart } from '../layer'
import { type ClassifiedStory, generateStoryTypeFromStoryFragment } from '../storyType'

export interface TrackedStory extends ClassifiedStory {
  id: string
  productInfo?: unknown
}

/**
 * The tracking fields of a story card. Indexes count from 0, the positions that are sent count from 1. Only
 * `prevObjectIndex` is sent unchanged.
 */
export interface NewsCardTracking {
  cardIndex?: number | null
  cardName?: string | null
  cardType?: string | null
  objectIndex?: number | null
  prevObjectIndex?: number | null
  dateGroupIndex?: number | null
  articleId?: string | null
  autoHeight?: boolean | null
  additionalInfo?: unknown
  keyword?: string | null
  notificationId?: string | null
  notificationType?: string | null
  tab?: string | null
  privatePost?: boolean | null
  reportType?: string | null
  storyLabel?: string | null
  sortType?: string | null
  urlLink?: string | null
  premiumTopic?: string | null
  pinStory?: unknown
}

export function composeNewsCardTrackingObject({
  story,
  ...card
}: NewsCardTracking & { story: TrackedStory }): TrackingPart {
  return {
    card: card.cardType || CardTypes.STORY_LIST,
    articleId: card.articleId,
    context: {
      tab: card.tab || undefined,
      story_id: story.id,
      paid_story: yesOrNo(story.productInfo),
      story_type: generateStoryTypeFromStoryFragment(story),
      card_name: card.cardName || CardNames.REGULAR_STORY,
      card_position: positionOf(card.cardIndex),
      object_card_type: card.autoHeight
        ? ObjectCardTypes.AUTO_HEIGHT_CARD
        : ObjectCardTypes.REGULAR,
      object_position: positionOf(card.objectIndex),
      additional_info: card.additionalInfo ?? undefined,
      keyword: card.keyword || undefined,
      previous_object_position: card.prevObjectIndex ?? undefined,
      notification_id: card.notificationId ?? undefined,
      notification_type: card.notificationType ?? undefined,
      premium_topic: card.premiumTopic || undefined,
      pin_story: card.pinStory || undefined,
      private_post: card.privatePost == null ? undefined : yesOrNo(card.privatePost),
      report_type: card.reportType ?? undefined,
      story_label: card.storyLabel ?? undefined,
      sort_type: card.sortType ?? undefined,
      url_link: card.urlLink ?? undefined,
      date_group_position: positionOf(card.dateGroupIndex),
    },
  }
}

const positionOf = (index?: number | null) => (typeof index === 'number' ? index + 1 : undefined)

const yesOrNo = (value: unknown) => (value ? 'yes' : 'no')

import { NavigationContext } from '@react-navigation/native'
import { type ReactElement, use } from 'react'
import { type CardDraft, type CardStory, getOwnerSlug } from '@/core/records/cardRecords'
import { RouteActions } from '@/navigation/routes'
import { EventTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import { TrackElement, type TrackElementOptions } from '@/tracking/impressions/TrackElement'
import { NewsCard, NewsCardFooter, Separator } from '@/uikit'
import { CardPolling, getPolling } from './CardPolling'
import { type CardAppearance, composeCardContent } from './composeCardContent'
import {
  getGalleryMedia,
  imageDataFromSimpleStoryFragment,
} from './imageDataFromSimpleStoryFragment'
import { NewsCardFooterView } from './NewsCardFooterView'
import { placeholderContentData } from './NewsCardPlaceholder'
import { ScheduleNotice } from './ScheduleNotice'

interface CardProps extends CardAppearance {
  /** "HERO", "BIG", "REGULAR" or "SMALL". Only a big card shows a gallery or a poll. */
  variant?: string
  /** "square", "wide", "portrait" or "landscape". */
  imageRatio?: string
  disableAddons?: boolean
  hideFooter?: boolean
  /** Replaces the usual footer, for example with buttons to edit the writer's own story. */
  ownFooter?: ReactElement
  qaTag?: string
  trackingData?: TrackElementOptions
  /** The row's index in the list, for the card's impression. By default an index in `trackingData` is used. */
  index?: number
  triggerTrackScrollOnMount?: boolean
  /**
   * The impression events that the list has sent. Without it a recycled card would send its event again when the reader
   * scrolls back to it.
   */
  scrollTrackHistory?: ScrollTrackHistory
  /** Called when the card is opened. */
  onNavigate?: () => void
}

export interface NewsCardViewProps extends CardProps {
  /** Without a story the card is a skeleton. */
  story?: CardStory | CardDraft | null
  showSeparator?: boolean
  /** Read by `FeedList`, which reuses a row only for a row of the same type. */
  flashListItemType?: string
}

/** The card of a story, or of a draft, in the lists of the classic interface. */
export function NewsCardView({ story, showSeparator, ...card }: NewsCardViewProps) {
  const scheduledFor = getSchedule(story)?.scheduledFor
  return (
    <>
      {story ? <RecordCard record={story} {...card} /> : <LoadingCard {...card} />}
      {scheduledFor && <ScheduleNotice date={scheduledFor} />}
      {showSeparator && <Separator />}
    </>
  )
}

const getSchedule = (record: NewsCardViewProps['story']) =>
  record && 'scheduledDraft' in record ? record.scheduledDraft?.schedule : undefined

function RecordCard({ record, ...card }: CardProps & { record: CardStory | CardDraft }) {
  const { config, label, removedLabel, authorLabel, dateConfig, variant, trackingData } = card
  const { highlighted, fullWidth, bordered, unindentContent } = card
  const navigation = use(NavigationContext)
  // Not the whole `card`: the React Compiler would then compose the content again after a change of any other prop.
  const appearance = { config, label, removedLabel, authorLabel, dateConfig }
  const layout = { highlighted, fullWidth, bordered, unindentContent }
  const content = composeCardContent(record, { ...appearance, ...layout })
  const hasAddOns = variant === 'BIG' && !card.disableAddons
  const polling = hasAddOns ? getPolling(record) : undefined
  const gallery = hasAddOns ? getGalleryMedia(record) : []
  const image =
    gallery.length < 4
      ? imageDataFromSimpleStoryFragment(record, undefined, card.imageRatio)
      : { src: gallery.map(({ externalURL }) => externalURL ?? '') }

  const openGallery = (action: string) => {
    const imageIndex = Number(action.replace('CLICK GALLERY ', '')) - 1
    const story = { author: getOwnerSlug(record), slug: record.slug }
    // Without `images` the page would show and count all pictures of the story.
    const params = { ...story, imageIndex, images: gallery }
    navigation?.dispatch(RouteActions.push('DetailStoryImages', params))
  }

  return (
    <TrackElement
      story={record}
      autoHeight={config?.has('AUTO HEIGHT')}
      trackingKeyIndex={card.index}
      scrollTrackHistory={card.scrollTrackHistory}
      triggerTrackScrollOnMount={card.triggerTrackScrollOnMount}
      {...trackingData}
    >
      {({ trackOnNavigate }) => (
        <NewsCard
          variant={variant}
          content={content}
          image={image}
          qaTag={card.qaTag}
          handler={openGallery}
          footer={getFooter(record, card)}
          onNavigate={userClick => {
            card.onNavigate?.()
            if (config?.has('EMBED')) trackOnNavigate(EventTypes.CLICK_URL)
            else trackOnNavigate(getClickEvent(record), userClick)
          }}
        >
          {polling && (
            <CardPolling polling={polling} storyID={record.id} trackingData={trackingData} />
          )}
        </NewsCard>
      )}
    </TrackElement>
  )
}

const getClickEvent = ({ __typename }: CardStory | CardDraft) =>
  __typename === 'Story' ? EventTypes.CLICK_READ_STORY : EventTypes.CLICK_STORY_DRAFT

function getFooter(record: CardStory | CardDraft, { hideFooter, ownFooter, variant }: CardProps) {
  if (hideFooter || getSchedule(record)) return undefined
  if (ownFooter || record.__typename !== 'Story') return ownFooter
  return <NewsCardFooterView story={record} variant={variant} disableComment disableLike />
}

const LoadingCard = ({ variant, imageRatio, bordered, qaTag }: CardProps) => (
  <NewsCard
    variant={variant}
    content={bordered ? placeholderContentData.addConfig('BORDERED') : placeholderContentData}
    image={{ src: '', ratio: imageRatio }}
    qaTag={qaTag}
    footer={<NewsCardFooter config={placeholderContentData.configs} date="01 April 2020" />}
  />
)

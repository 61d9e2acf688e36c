import type { ComponentProps } from 'react'
import type { CollectionSimple } from '@/core/data/types'
import { useRunningNewsBell } from '@/features/running-news/reimagined/useRunningNewsBell'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { RunningNewsCard } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'
import { useGetSummary } from './useGetSummary'

type RunningNewsCardProps = ComponentProps<typeof RunningNewsCard>

interface Props {
  collection: CollectionSimple
  /** "card" for one of several collections. Undefined for the head of a section. */
  type?: 'card'
  index?: number
  trackingData?: CardTrackingData
}

/** A breaking-news collection with its summary and a button for its notifications. */
export function BreakingNewsCompartment({ collection, type, trackingData }: Props) {
  const { id, title, slug, isPinned, coverMedia } = collection
  const { trackEvent } = useTracking({
    card: type === 'card' ? CardTypes.CAROUSEL : CardTypes.BREAKING_NEWS_CARD,
    context: {
      ...trackingData?.context,
      card_name: type === 'card' ? CardNames.BREAKING_NEWS_LIST : CardNames.INFORMATION_CARD,
      additional_info: id,
      pin_collection: isPinned ? 'yes' : 'no',
    },
  })
  const notification = useRunningNewsBell(id, trackEvent)

  return (
    <RunningNewsCard
      variant={type ?? 'compartment-header'}
      content={{
        title,
        caption: useCaption(collection),
        period: type === 'card' ? getPeriod(collection) : undefined,
      }}
      to={`/breakingnews/${slug}`}
      onClick={() => trackEvent({ name: EventTypes.CLICK_BREAKING_NEWS })}
      media={{ imageUrl: coverMedia?.externalURL, ratio: [1, 1] }}
      isLive={Boolean(isPinned)}
      notification={notification}
    />
  )
}

function useCaption(collection: CollectionSimple): RunningNewsCardProps['content']['caption'] {
  const { content, type } = useGetSummary({ brief: collection.briefSummary })
  if (!content) return { type: 'raw', content: collection.description ?? '' }
  return { type: type === 'markdown' ? 'summary-markdown' : 'summary-raw', summary: content }
}

function getPeriod({ firstStoryAddedAt: from, lastStoryAddedAt: to }: CollectionSimple) {
  return from && to ? { from, to } : undefined
}

import type { Polling } from '@/core/data/types'
import type { CardDraft, CardStory } from '@/core/records/cardRecords'
import { PollingView } from '@/features/widgets/polls/PollingView'
import { EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import type { TrackElementOptions } from '@/tracking/impressions/TrackElement'

interface Props {
  polling: Polling
  storyID: string
  trackingData?: TrackElementOptions
}

/** The poll in a story's big card. Sends `SCROLL_VIEW_VOTE` when the reader scrolls to it. */
export const CardPolling = ({ polling, storyID, trackingData }: Props) => (
  <ScrollTracking
    id={`ScrollViewVote:ID:${storyID}`}
    index={trackingData?.parentObjectIndex ?? (trackingData?.cardIndex || 34)}
    scrollType={EventTypes.SCROLL_VIEW_VOTE}
    card={trackingData?.cardType}
    context={{ additional_info: polling.id }}
  >
    <PollingView polling={polling} enableScrolling />
  </ScrollTracking>
)

export const getPolling = ({ storyAddOns }: CardStory | CardDraft) =>
  storyAddOns?.map(({ object }) => object).find(object => object?.__typename === 'Polling')

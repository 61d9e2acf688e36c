import { useHeaderHeight } from '@react-navigation/elements'
import type { Collection } from '@/core/data/types'
import type { CardTrackingData } from '@/features/home/reimagined/trackingData'
import { useRunningNewsBell } from '@/features/running-news/reimagined/useRunningNewsBell'
import { useTracking } from '@/tracking/layer'
import { RunningNewsCard } from '@/uikit2'

export const coverRatio = [5, 7] as const

interface Props {
  collection: Collection
  trackingData?: CardTrackingData
}

/** The head of a thread's page: its cover, its title and the button for notifications. */
export function RunningNewsHeader({ collection, trackingData }: Props) {
  const { id, title, description, briefSummary, coverMedia, updatedAt, isPinned } = collection
  const { trackEvent } = useTracking(trackingData)
  return (
    <RunningNewsCard
      variant="main-header"
      content={{
        title,
        lastUpdateDate: updatedAt,
        // If there is a summary, it is shown in a separate row, and replaces the caption.
        caption: briefSummary ? undefined : { type: 'raw', content: description ?? '' },
      }}
      media={{ imageUrl: coverMedia?.externalURL, ratio: coverRatio }}
      isLive={Boolean(isPinned)}
      appearance={{ topOffset: useHeaderHeight() + 10 }}
      notification={useRunningNewsBell(id, trackEvent)}
    />
  )
}

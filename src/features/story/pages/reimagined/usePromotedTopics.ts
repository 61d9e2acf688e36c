import { useState } from 'react'
import { useFindPromotedTopicsQuery } from '@/features/home/operations/FindPromotedTopicsQuery'
import { getTimePastByHours } from '@/shell/sharedUtils/getTimePastByHours'

/** The home page's topics with new content in the last 24 hours. */
export function usePromotedTopics() {
  // In state, because a new time on each render would be a new query.
  const [yesterday] = useState(() => getTimePastByHours(24).toISOString())
  const { data, loading } = useFindPromotedTopicsQuery({
    variables: {
      size: 10,
      page: 1,
      filter: {
        placement: { placementType: 'HOMEPAGE' },
        lastContentPublishedAfter: yesterday,
      },
    },
    notifyOnNetworkStatusChange: true,
  })
  return { data: data?.FindPromotedTopics, loading }
}

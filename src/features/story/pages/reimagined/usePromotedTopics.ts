import { useState } from 'react'
import { useFindPromotedTopicsQuery } from '@/features/home/operations/FindPromotedTopicsQuery'
import { getTimePastByHours } from '@/shell/sharedUtils/getTimePastByHours'

/** The home's topics that have had news within the last day. */
export function usePromotedTopics() {
  // A later moment would be another question, asked again at every drawing.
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

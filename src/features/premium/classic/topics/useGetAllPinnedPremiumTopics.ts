import type { WatchQueryFetchPolicy } from '@apollo/client'
import type { PremiumTopic } from '@/core/data/types'
import { useAppState } from '@/shell/useAppState'
import { useFindAllPinnedPremiumTopicsQuery } from '../../operations/FindAllPinnedPremiumTopicsQuery'

interface Options {
  /** Asks again whenever the app comes back to the front. */
  enableOnActiveRefetch?: boolean
  fetchPolicy?: WatchQueryFetchPolicy
  skip?: boolean
}

const none: readonly PremiumTopic[] = []

/** The pinned premium topics; none until they are known. */
export function useGetAllPinnedPremiumTopics({ enableOnActiveRefetch, ...options }: Options = {}) {
  const { data, refetch } = useFindAllPinnedPremiumTopicsQuery(options)
  useAppState({
    onAppActive() {
      if (enableOnActiveRefetch && !options.skip) refetch().catch(() => {})
    },
  })
  return data?.FindAllPinnedPremiumTopics ?? none
}

import type { WatchQueryFetchPolicy } from '@apollo/client'
import type { PremiumTopic } from '@/core/data/types'
import { useAppState } from '@/shell/useAppState'
import { useFindAllPinnedPremiumTopicsQuery } from '../../operations/FindAllPinnedPremiumTopicsQuery'

interface Options {
  /** Refetches when the app comes back to the foreground. */
  enableOnActiveRefetch?: boolean
  fetchPolicy?: WatchQueryFetchPolicy
  skip?: boolean
}

const noTopics: readonly PremiumTopic[] = []

/** The pinned premium topics. Empty until they have loaded. */
export function useGetAllPinnedPremiumTopics({ enableOnActiveRefetch, ...options }: Options = {}) {
  const { data, refetch } = useFindAllPinnedPremiumTopicsQuery(options)
  useAppState({
    onAppActive() {
      if (enableOnActiveRefetch && !options.skip) refetch().catch(() => {})
    },
  })
  return data?.FindAllPinnedPremiumTopics ?? noTopics
}

import type { ReactNode } from 'react'
import { failedRefreshes } from '@/core/data/pullToRefresh'
import type { GetAllReactionTypes } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { ReactionProvider } from '@/uikit2'
import { useGetAllReactionTypesQuery } from './operations/GetAllReactionTypesQuery'
import { ReactionContext, type ReactionTypes } from './ReactionContext'

/** Fetches the reaction types from the server. All emoji reactions below read them from `ReactionContext`. */
export function ReactionTypesProvider({ children }: { children?: ReactNode }) {
  const { data, refetch } = useGetAllReactionTypesQuery({ fetchPolicy: 'cache-first' })
  const reactionTypes = reactionMapper(data?.GetAllReactionTypes)
  const isSignedIn = Boolean(useFindCurrentUserQuery().data?.FindCurrentUser)
  const refetchTypes = async () => {
    try {
      await refetch()
      return true
    } catch {
      failedRefreshes.emit()
      return false
    }
  }
  return (
    <ReactionProvider>
      <ReactionContext value={{ reactionTypes, isSignedIn, refetchTypes }}>
        {children}
      </ReactionContext>
    </ReactionProvider>
  )
}

export function reactionMapper(offers?: GetAllReactionTypes['GetAllReactionTypes']): ReactionTypes {
  const reactionTypes: ReactionTypes = {}
  for (const { objectType, emojiWithReactionTypes } of offers ?? []) {
    if (!objectType) continue
    reactionTypes[objectType] = Object.fromEntries(
      (emojiWithReactionTypes ?? []).map(({ reactionType, emoji }) => [reactionType, emoji]),
    )
  }
  return reactionTypes
}

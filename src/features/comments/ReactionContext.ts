import { createContext } from 'react'
import type { UserReactionObjectType, UserReactionType } from '@/core/data/schemaTypes'

/** The emoji of each reaction that an object type offers, in the order of the buttons. */
export type ReactionTypes = Partial<
  Record<UserReactionObjectType, Partial<Record<UserReactionType, string>>>
>

interface Reactions {
  reactionTypes: ReactionTypes
  /** Provided here, because every card needs it, and a query hook in each would cost render time. */
  isSignedIn: boolean
  /** Fetches the types again. Resolves to whether that has succeeded. */
  refetchTypes: () => Promise<boolean>
}

export const ReactionContext = createContext<Reactions>({
  reactionTypes: {},
  isSignedIn: false,
  refetchTypes: async () => false,
})

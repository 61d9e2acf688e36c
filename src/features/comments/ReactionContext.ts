import { createContext } from 'react'
import type { UserReactionObjectType, UserReactionType } from '@/core/data/schemaTypes'

/** The emoji of each reaction that a kind of object offers, in the order in which they are offered. */
export type ReactionTypes = Partial<
  Record<UserReactionObjectType, Partial<Record<UserReactionType, string>>>
>

interface Reactions {
  reactionTypes: ReactionTypes
  /** Told here once, since every card asks. */
  isSignedIn: boolean
  /** Asks for them once more. Tells whether they have come. */
  askForTypes: () => Promise<boolean>
}

export const ReactionContext = createContext<Reactions>({
  reactionTypes: {},
  isSignedIn: false,
  askForTypes: async () => false,
})

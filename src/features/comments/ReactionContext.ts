import { createContext } from 'react'
import type { UserReactionObjectType, UserReactionType } from '@/core/data/schemaTypes'

/** The emoji of each reaction that a kind of object offers, in the order in which they are offered. */
export type ReactionTypes = Partial<
  Record<UserReactionObjectType, Partial<Record<UserReactionType, string>>>
>

export const ReactionContext = createContext<{ reactionTypes: ReactionTypes }>({
  reactionTypes: {},
})

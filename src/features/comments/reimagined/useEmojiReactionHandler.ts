/*
 * Reads two cached queries for one object, the reader's own reaction and the counts, and joins the
 * counts with the emojis from `ReactionContext`. A tap isn't kept in local state: `toggleReaction`
 * hands the old and the new choice to `chooseReaction`, and what is shown follows from the
 * queries.
 */
import { useApolloClient } from '@apollo/client/react'
import { use } from 'react'
import type { UserReactionObjectType, UserReactionType } from '@/core/data/schemaTypes'
import type { ReactionCount } from '@/core/data/types'
import { useCachedQuery } from '@/core/data/useCachedQuery'
import { chooseReaction } from '../chooseReaction'
import CountReactionOnObjectQuery from '../operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from '../operations/FindCurrentUserReactionOnObjectQuery'
import { ReactionContext, type ReactionTypes } from '../ReactionContext'

interface ReactedObject {
  objectID: string
  objectType: UserReactionObjectType
}

/** The emoji reactions of an object: all counts, the reader's own reaction, and a function to change it. */
export function useEmojiReactionHandler({ objectID, objectType }: ReactedObject) {
  const { reactionTypes, isSignedIn } = use(ReactionContext)
  const client = useApolloClient()
  const variables = { objectID, objectType }
  // Hooks can't be called conditionally, so an object without an ID or type skips both queries
  // instead. `toggleReaction` has the same condition.
  const skip = !objectID || !objectType
  const own = useCachedQuery(FindCurrentUserReactionOnObjectQuery, {
    variables,
    skip: skip || !isSignedIn,
  })
  const counts = useCachedQuery(CountReactionOnObjectQuery, {
    variables,
    skip,
  })?.CountReactionOnObject
  const userReaction = own?.FindCurrentUserReactionOnObject?.reactionType ?? undefined

  return {
    userReaction,
    reactions: reactionDataMapper(counts, reactionTypes[objectType]),
    total: counts?.total ?? 0,
    toggleReaction(reactionType: UserReactionType) {
      if (!objectID || !objectType) return
      // Undefined means removal. With LIKE stored, a tap on LIKE gives undefined and a tap on SAD
      // gives SAD.
      const chosen = userReaction === reactionType ? undefined : reactionType
      void chooseReaction(client, { ...variables, stored: userReaction, chosen })
    },
  }
}

type Reactions = Partial<Record<UserReactionType, { count: number; emoji: string }>>

/** Only reactions with an emoji are shown, even if the server has counts for others. */
function reactionDataMapper(
  counts: ReactionCount | null | undefined,
  emojis: ReactionTypes[UserReactionObjectType],
): Reactions {
  const shown = Object.entries(emojis ?? {}).filter(([, emoji]) => emoji)
  return Object.fromEntries(
    shown.map(([reactionType, emoji]) => {
      // The order follows `emojis`, not the server's list. A reaction that the server has no entry
      // for gets 0, as do all while `counts` is missing.
      const entry = counts?.details?.find(detail => detail.reactionType === reactionType)
      return [reactionType, { count: entry?.count ?? 0, emoji }]
    }),
  )
}

import type { ApolloCache } from '@apollo/client'
import type { UserReactionType } from '@/core/data/schemaTypes'
import type {
  CountReactionOnObject,
  CreateReaction,
  CreateReactionVariables,
  DeleteReaction,
  FindCurrentUserReactionOnObject,
  UpdateReaction,
} from '@/core/data/types'
import { randomUUID } from '@/platform/randomUUID'
import CountReactionOnObjectQuery from './operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from './operations/FindCurrentUserReactionOnObjectQuery'

interface Options {
  type: 'CREATE' | 'UPDATE' | 'DELETE'
  /** The reaction that is replaced, if any. */
  prevReactionType?: UserReactionType
  variables: CreateReactionVariables
}

export type WriteResult = Partial<CreateReaction & UpdateReaction & DeleteReaction>

/** Returns the `update` function for a reaction's mutation. It does nothing if the object's counts aren't cached. */
export function updateReactionCache({ type, prevReactionType, variables }: Options) {
  const { objectID, objectType, reactionType } = variables
  const counts = { query: CountReactionOnObjectQuery.query, variables: { objectID, objectType } }
  const own = {
    query: FindCurrentUserReactionOnObjectQuery.query,
    variables: { objectID, objectType },
  }

  return (cache: ApolloCache, { data }: { data?: WriteResult | null }) => {
    const reactions = cache.readQuery<CountReactionOnObject>(counts)?.CountReactionOnObject
    const current = cache.readQuery<FindCurrentUserReactionOnObject>(own)
    if (!reactions) return

    const countChanges = getCountChanges({ type, prevReactionType, variables })
    const details = (reactions.details ?? []).map(entry => {
      const change = (entry.reactionType && countChanges[entry.reactionType]) || 0
      return change ? { ...entry, count: Math.max((entry.count ?? 0) + change, 0) } : entry
    })
    const total = details.reduce((sum, { count }) => sum + (count ?? 0), 0)
    cache.writeQuery<CountReactionOnObject>({
      ...counts,
      data: { CountReactionOnObject: { ...reactions, details, total } },
    })

    const id = (data?.CreateReaction ?? data?.UpdateReaction ?? data?.DeleteReaction)?.id
    const isDeleted = type === 'DELETE'
    cache.writeQuery<FindCurrentUserReactionOnObject>({
      ...own,
      data: {
        FindCurrentUserReactionOnObject: isDeleted
          ? null
          : { __typename: 'UserReaction', id: id ?? randomUUID(), objectType, reactionType },
      },
    })
    if (!isDeleted) return
    for (const deletedID of [current?.FindCurrentUserReactionOnObject?.id, id]) {
      if (deletedID) cache.evict({ id: `UserReaction:${deletedID}` })
    }
    cache.gc()
  }
}

function getCountChanges({
  type,
  prevReactionType,
  variables: { reactionType },
}: Options): Partial<Record<UserReactionType, number>> {
  if (type === 'CREATE') return { [reactionType]: 1 }
  if (type === 'DELETE') return { [reactionType]: -1 }
  if (!prevReactionType || prevReactionType === reactionType) return {}
  return { [prevReactionType]: -1, [reactionType]: 1 }
}

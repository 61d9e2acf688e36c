import type { ApolloClient } from '@apollo/client'
import type { UserReactionObjectType, UserReactionType } from '@/core/data/schemaTypes'
import CreateReactionMutation from '../operations/CreateReactionMutation'
import DeleteReactionMutation from '../operations/DeleteReactionMutation'
import UpdateReactionMutation from '../operations/UpdateReactionMutation'
import { updateReactionCache, type WriteResult } from '../updateReactionCache'

interface Choice {
  objectID: string
  objectType: UserReactionObjectType
  /** What the server has stored for the reader. */
  stored: UserReactionType | undefined
  /** Nothing takes the reaction back. */
  chosen: UserReactionType | undefined
}

/** The last choice for each object that has a write under way. */
const lastChoices = new Map<string, UserReactionType | undefined>()

/** Of what is chosen while a write is under way, only the last follows it. The request layer tells a failure. */
export async function chooseReaction(client: ApolloClient, { chosen, ...choice }: Choice) {
  const { objectID, objectType } = choice
  const key = `${objectType}:${objectID}`
  const isUnderWay = lastChoices.has(key)
  lastChoices.set(key, chosen)
  if (isUnderWay) return

  let { stored } = choice
  let next = chosen
  while (next !== stored) {
    const isDone = await write(client, { objectID, objectType, stored, chosen: next })
    if (isDone) stored = next
    else if (lastChoices.get(key) === next) break
    next = lastChoices.get(key)
  }
  lastChoices.delete(key)
}

/** No mutation hooks: every card of a feed would mount three. */
function write(client: ApolloClient, { stored, chosen, ...object }: Choice) {
  const reactionType = chosen ?? stored
  if (!reactionType) return false
  const [type, { mutation }] = !chosen
    ? (['DELETE', DeleteReactionMutation] as const)
    : stored
      ? (['UPDATE', UpdateReactionMutation] as const)
      : (['CREATE', CreateReactionMutation] as const)
  const variables = { ...object, reactionType }
  const update = updateReactionCache({ type, prevReactionType: stored, variables })
  return client.mutate<WriteResult>({ mutation, variables, update }).then(
    () => true,
    () => false,
  )
}

import { ApolloLink } from '@apollo/client'
import { getMainDefinition, isMutationOperation } from '@apollo/client/utilities'
import { concat, defer, EMPTY, filter, tap } from 'rxjs'

/** Whether a field of the API tells what the reader has, follows or has done. */
export const isReadersOwn = (field: string) =>
  /CurrentUser|IsUserFollowing|FindAllUserVotes/.test(field)

/** Counts that the reader's own reaction, like, comment or follow moves. */
const isCount = (field: string) =>
  /^(CountReactionOnObject|ObtainStoryStatistics|FindCountFollow)/.test(field)

let endedWrites = 0

/** To be called, too, for what changes the reader's record by the account service. */
export const countWrite = () => {
  endedWrites++
}

/**
 * A write can end before the answer to an earlier question, which would bring the old state back.
 * What such a question asks of the reader, or of a count, is asked once more.
 */
export function overtakenLink() {
  return new ApolloLink((operation, forward) => {
    if (isMutationOperation(operation.query)) {
      return forward(operation).pipe(tap({ next: countWrite, error: countWrite }))
    }
    if (!canBeOvertaken(operation)) return forward(operation)
    const endedBefore = endedWrites
    const { headers, retryStatus } = operation.getContext()
    let isOvertaken = false
    const answers = forward(operation).pipe(
      filter(() => {
        isOvertaken = endedWrites > endedBefore
        return !isOvertaken
      }),
    )
    // After the last answer, since both would change the same context.
    const newAnswer = defer(() => {
      if (!isOvertaken) return EMPTY
      // The token can have changed since.
      operation.setContext({ headers, retryStatus })
      return forward(operation)
    })
    return concat(answers, newAnswer)
  })
}

const canBeOvertaken = ({ query }: ApolloLink.Operation) =>
  getMainDefinition(query).selectionSet.selections.some(
    field => field.kind === 'Field' && [isReadersOwn, isCount].some(is => is(field.name.value)),
  )

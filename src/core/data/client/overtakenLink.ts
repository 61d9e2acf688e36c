import { ApolloLink } from '@apollo/client'
import { getMainDefinition, isMutationOperation } from '@apollo/client/utilities'
import { mergeMap, of, tap } from 'rxjs'

/** Whether a field of the API tells what the reader has, follows or has done. */
export const isReadersOwn = (field: string) => /CurrentUser|IsUserFollowing/.test(field)

/**
 * A write can end before the answer to an earlier question, which would bring the old state back.
 * What such a question asks of the reader is asked once more.
 */
export function overtakenLink() {
  let endedWrites = 0
  const countWrite = () => {
    endedWrites++
  }
  return new ApolloLink((operation, forward) => {
    if (isMutationOperation(operation.query)) {
      return forward(operation).pipe(tap({ next: countWrite, error: countWrite }))
    }
    const endedBefore = endedWrites
    return forward(operation).pipe(
      mergeMap(result => {
        const isOvertaken = endedWrites > endedBefore && asksOfReader(operation)
        return isOvertaken ? forward(operation) : of(result)
      }),
    )
  })
}

const asksOfReader = ({ query }: ApolloLink.Operation) =>
  getMainDefinition(query).selectionSet.selections.some(
    field => field.kind === 'Field' && isReadersOwn(field.name.value),
  )

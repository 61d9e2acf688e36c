import { ApolloLink, type ErrorLike, ServerError } from '@apollo/client'
import { firstValueFrom } from 'rxjs'
import { gql } from '../gql'
import { isParseFailure } from './isParseFailure'
import type { FailedRequest } from './retryOperation'

const simplestQuery = gql`query isServerUp { __typename }`

let pendingCheck: Promise<boolean> | undefined

/**
 * Sends the simplest query to find out whether the server is down, because a single request can also fail for another
 * reason. Requests that fail at the same time share this query.
 */
export function isServerUp({ operation, forward }: FailedRequest): Promise<boolean> {
  pendingCheck ??= firstValueFrom(
    ApolloLink.execute(
      new ApolloLink(forward),
      { query: simplestQuery, context: { singleFetch: true } },
      { client: operation.client },
    ),
  )
    .then(
      () => true,
      failure => !isServerFailure(failure),
    )
    .finally(() => {
      pendingCheck = undefined
    })
  return pendingCheck
}

export function isServerFailure(failure: ErrorLike) {
  return (
    isParseFailure(failure) ||
    (ServerError.is(failure) && String(failure.statusCode).startsWith('5'))
  )
}

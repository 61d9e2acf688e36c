import { ApolloLink, type ErrorLike, ServerError } from '@apollo/client'
import { firstValueFrom } from 'rxjs'
import { gql } from '../gql'
import { isParseFailure } from './isParseFailure'
import type { FailedRequest } from './retryOperation'

const plainestQuery = gql`query isServerUp { __typename }`

let question: Promise<boolean> | undefined

/**
 * A single request can break the server's answer for reasons of its own. Whether the server is down
 * shows by the plainest question, which all that fail at the same time share.
 */
export function isServerUp({ operation, forward }: FailedRequest): Promise<boolean> {
  question ??= firstValueFrom(
    ApolloLink.execute(
      new ApolloLink(forward),
      { query: plainestQuery, context: { singleFetch: true } },
      { client: operation.client },
    ),
  )
    .then(
      () => true,
      failure => !isServerFailure(failure),
    )
    .finally(() => {
      question = undefined
    })
  return question
}

export function isServerFailure(failure: ErrorLike) {
  return (
    isParseFailure(failure) ||
    (ServerError.is(failure) && String(failure.statusCode).startsWith('5'))
  )
}

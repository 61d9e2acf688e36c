import type { ApolloLink } from '@apollo/client'
import { defer, type Observable } from 'rxjs'

/** A request that has failed, and the way to send it again: from the token step on. */
export interface FailedRequest {
  operation: ApolloLink.Operation
  forward: ApolloLink.ForwardFunction
}

export type Answer = Observable<ApolloLink.Result>

export const getSentToken = ({ getContext }: ApolloLink.Operation): string | undefined =>
  getContext().headers?.Authorization?.replace('Bearer ', '')

/** Sends a request again with the given token, without any, or with the one that it had. */
export function retryOperation(
  { operation, forward }: FailedRequest,
  accessToken: string | null | undefined,
  keepsToken = false,
): Answer {
  return defer(() => {
    if (!keepsToken) {
      const { Authorization: _refused, ...headers } = operation.getContext().headers ?? {}
      if (accessToken) headers.Authorization = `Bearer ${accessToken}`
      operation.setContext({ headers })
    }
    operation.setContext({ retryStatus: 'failed' })
    return forward(operation)
  })
}

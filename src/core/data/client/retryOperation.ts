import type { ApolloLink } from '@apollo/client'
import { defer, type Observable } from 'rxjs'

/** A failed request. `forward` sends it again through the links behind `errorHandler`. */
export interface FailedRequest {
  operation: ApolloLink.Operation
  forward: ApolloLink.ForwardFunction
}

export type Results = Observable<ApolloLink.Result>

export const getSentToken = ({ getContext }: ApolloLink.Operation): string | undefined =>
  getContext().headers?.Authorization?.replace('Bearer ', '')

/** Sends a request again: with the given token, without a token, or with its previous one (`keepsToken`). */
export function retryOperation(
  { operation, forward }: FailedRequest,
  accessToken: string | null | undefined,
  keepsToken = false,
): Results {
  return defer(() => {
    if (!keepsToken) {
      const { Authorization: _rejected, ...headers } = operation.getContext().headers ?? {}
      if (accessToken) headers.Authorization = `Bearer ${accessToken}`
      operation.setContext({ headers })
    }
    operation.setContext({ retryStatus: 'failed' })
    return forward(operation)
  })
}

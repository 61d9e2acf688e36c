import type { ApolloLink } from '@apollo/client'
import { isMutationOperation } from '@apollo/client/utilities'

/**
 * A mutation, or a query whose result a mutation needs (`isPartOfMutation`). Such a query fails instead of being
 * parked, because the mutation would have to wait for it.
 */
export const isMutation = ({ query, getContext }: ApolloLink.Operation) =>
  isMutationOperation(query) || Boolean(getContext().isPartOfMutation)

/**
 * Whether a request may be parked and retried automatically. A mutation may have succeeded although its response was
 * lost, and a retry could post a comment twice. A like (`debounceKey`) can be retried: it has no effect the second
 * time, and `debounceLink` cancels the request of an earlier tap.
 */
export const mayRepeat = (operation: ApolloLink.Operation) =>
  !isMutation(operation) || Boolean(operation.getContext().debounceKey)

import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'

/** The error that screens get: they read the server's own errors from `graphQLErrors`. */
export type DataError = ErrorLike & { graphQLErrors?: readonly GraphQLFormattedError[] }

CombinedGraphQLErrors.formatMessage = errors =>
  errors.map(error => `GraphQL error: ${error.message}`).join('\n')

if (!('graphQLErrors' in CombinedGraphQLErrors.prototype)) {
  Object.defineProperty(CombinedGraphQLErrors.prototype, 'graphQLErrors', {
    get(this: CombinedGraphQLErrors) {
      return this.errors
    },
  })
}

/** Whether the server says that the record doesn't exist. After any other error a retry may succeed. */
export const isNotFound = (error?: DataError | null) =>
  Boolean(
    error?.graphQLErrors?.some(({ extensions }) => extensions?.code === 'NotFound') ||
      error?.message.includes('NotFound'),
  )

import type { DataError } from '@/core/data/errors'

/** What the server itself says about a failure, or else the failure's own message. */
export function getErrorMessage(error: DataError | Error): string {
  const errors = ('graphQLErrors' in error && error.graphQLErrors) || []
  const told = errors.map(({ extensions }) => extensions?.message).find(Boolean)
  return told ? String(told) : error.message
}

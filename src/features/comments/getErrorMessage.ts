import type { DataError } from '@/core/data/errors'

/** The server's own error message, or that of the error object if there is none. */
export function getErrorMessage(error: DataError | Error): string {
  const errors = ('graphQLErrors' in error && error.graphQLErrors) || []
  const serverMessage = errors.map(({ extensions }) => extensions?.message).find(Boolean)
  return serverMessage ? String(serverMessage) : error.message
}

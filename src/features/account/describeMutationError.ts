import { isUnauthenticated } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { t } from '@/shell/texts'
import { getErrorConfig } from './getErrorConfig'

/** The `ErrorConfig` for a failed mutation of the account: the message to show, and what the page must disable. */
export function toErrorConfig(failure: unknown) {
  const error = failure as DataError
  const hasSessionEnded = error.graphQLErrors?.some(isUnauthenticated)
  return getErrorConfig(t, hasSessionEnded ? 'Unauthenticated' : getErrorMessage(error))
}

export const describeMutationError = (failure: unknown) => toErrorConfig(failure).message

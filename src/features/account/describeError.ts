import { isUnauthenticated } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { t } from '@/shell/texts'
import { getErrorConfig } from './getErrorConfig'

/** What a failed write to the account means for the reader and the page. */
export function readFailure(failure: unknown) {
  const error = failure as DataError
  const hasSessionEnded = error.graphQLErrors?.some(isUnauthenticated)
  return getErrorConfig(t, hasSessionEnded ? 'Unauthenticated' : getErrorMessage(error))
}

export const describeError = (failure: unknown) => readFailure(failure).message

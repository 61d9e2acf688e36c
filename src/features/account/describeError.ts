import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { t } from '@/shell/texts'
import { getErrorConfig } from './getErrorConfig'

/** What the reader is told of a failed write to the account. */
export const describeError = (failure: unknown) =>
  getErrorConfig(t, getErrorMessage(failure as Error)).message

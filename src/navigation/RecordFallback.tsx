import type { ReactNode } from 'react'
import { type DataError, isNotFound } from '@/core/data/errors'
import { ServerDown } from '@/shell/ServerDown'
import { NotFoundView } from './NotFoundView'

interface Props {
  loading: boolean
  error?: DataError | null
  /** Fetches the record again. A rejection is ignored, because the page gets the failure as `error`. */
  onRetry: () => unknown
  placeholder?: ReactNode
  /** Replaces `NotFoundView`, for pages with their own message for a missing record. */
  notFound?: ReactNode
}

/**
 * Rendered while a page has no record: a placeholder, an error with a retry, or "not found". The last one appears only
 * if the server has responded that there is no such record, and never after a failed request.
 */
export function RecordFallback({ loading, error, onRetry, placeholder, notFound }: Props) {
  if (loading) return placeholder
  if (error && !isNotFound(error)) return <ServerDown onRetry={onRetry} />
  return notFound ?? <NotFoundView />
}

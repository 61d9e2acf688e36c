import type { ReactNode } from 'react'
import { type DataError, isNotFound } from '@/core/data/errors'
import { ServerDown } from '@/shell/ServerDown'
import { NotFoundView } from './NotFoundView'

interface Props {
  loading: boolean
  error?: DataError | null
  /** Fetches the record again. It may reject, because `error` has the reason. */
  onRetry: () => unknown
  placeholder?: ReactNode
  /** For a page with its own message for a missing record. */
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

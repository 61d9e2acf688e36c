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
 * Rendered in place of a page without its record: loading, failed, or not found. Only the server's response can mean
 * "not found".
 */
export function RecordFallback({ loading, error, onRetry, placeholder, notFound }: Props) {
  if (loading) return placeholder
  if (error && !isNotFound(error)) return <ServerDown onRetry={onRetry} />
  return notFound ?? <NotFoundView />
}

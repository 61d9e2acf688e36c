import type { ReactNode } from 'react'
import { type DataError, isNotFound } from '@/core/data/errors'
import { ServerDown } from '@/shell/ServerDown'
import { NotFoundView } from './NotFoundView'

interface Props {
  loading: boolean
  error?: DataError | null
  /** Asks again. It may reject: `error` tells of that. */
  onRetry: () => unknown
  placeholder?: ReactNode
  /** For a page that has its own words for it. */
  notFound?: ReactNode
}

/** What a page shows while it doesn't have its record. Only the server can say that there is none. */
export function WithoutRecord({ loading, error, onRetry, placeholder, notFound }: Props) {
  if (loading) return placeholder
  if (error && !isNotFound(error)) return <ServerDown onRetry={onRetry} />
  return notFound ?? <NotFoundView />
}

import { useRef } from 'react'

interface PagedSource<Variables> {
  fetchMore: (options: { variables: Variables }) => Promise<unknown>
}

interface Attempt {
  cursor?: string | null
  failedAt?: number
}

/**
 * A list that stands at its end calls again whenever its rows change, and a failure changes them:
 * without a pause a page that can't be had would be asked for over and over.
 */
export const RETRY_PAUSE = 1000

/** Asks a source for its next page, which the cache puts behind the stored ones. */
export function useNextPage() {
  const last = useRef<Attempt>({})
  return <Variables extends { cursor?: string | null }>(
    source: PagedSource<Variables>,
    variables: Variables,
  ) => {
    const { cursor } = variables
    const { failedAt = Number.POSITIVE_INFINITY } = last.current
    if (cursor === last.current.cursor && Date.now() - failedAt < RETRY_PAUSE) return
    last.current = { cursor }
    source.fetchMore({ variables }).then(
      () => {
        last.current = {}
      },
      () => {
        last.current = { cursor, failedAt: Date.now() }
      },
    )
  }
}

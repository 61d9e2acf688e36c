import { useEffect, useState } from 'react'

interface Options {
  /** Identifies the list. */
  request: string
  /** The list's query is loading. */
  loading: boolean
  /** The list has entries, but no row for any of them, and more pages. */
  needsRow: boolean
  /** Fetches the next pages until one has a row, but only `MAX_PAGES_AT_ONCE`. */
  loadNextPage: () => Promise<unknown>
}

interface Search {
  request: string
  state: 'running' | 'failed' | 'ended'
}

/**
 * Fetches the next pages of a list whose first page has no row. Without rows the list doesn't call `onEndReached`.
 *
 * Only one search runs until `restart` is called. Otherwise the requests would never end if the server repeats the same
 * page.
 */
export function useFirstRow({ request, loading, needsRow, loadNextPage }: Options) {
  const [search, setSearch] = useState<Search>()
  const state = search && search.request === request ? search.state : undefined
  useEffect(() => {
    if (!needsRow || loading || state) return
    const finish = (state: Search['state']) =>
      setSearch(current => (current?.request === request ? { request, state } : current))
    setSearch({ request, state: 'running' })
    loadNextPage().then(
      page => finish(page ? 'ended' : 'failed'),
      () => finish('failed'),
    )
  })
  return {
    isSearching: needsRow && (!state || state === 'running'),
    hasFailed: needsRow && state === 'failed',
    restart: () => setSearch(undefined),
  }
}

import type { DocumentNode } from 'graphql'
import { type Dispatch, type SetStateAction, useState } from 'react'
import type { Query } from '../Query'
import type { RequestContext } from '../requestContext'
import type { CursorInfo } from '../types'
import { type QueryOptions, useDocumentQuery } from '../useDocumentQuery'
import { idOf } from './appendPage'
import { useStoryPages } from './useStoryPages'

export interface PagedFeedSource<Data, Variables> {
  query: DocumentNode
  defaultContext?: RequestContext
  prototype?: Query<Data, Variables>
}

export interface PagedFeedOptions<Data, Variables, Page>
  extends Pick<QueryOptions<Data, Variables>, 'context' | 'fetchPolicy' | 'skip' | 'onError'> {
  /** Of the first page. */
  variables: NoInfer<Variables>
  /** Where the later pages' differ. */
  laterVariables?: Partial<NoInfer<Variables>>
  getPage: (data: Data) => Page | null | undefined
  /** Empty at the end of the feed. By default the feed goes on while the server says `hasMore`. */
  getNextCursor?: (cursorInfo: CursorInfo) => string | null | undefined
  /** While those for other variables are on their way. */
  keepsEntries?: boolean
  /** A next page is asked for. */
  onNextPage?: () => void
  /** A next page has arrived. */
  onLaterPage?: (page: Page) => void
}

interface List {
  request: string
  /** Grows whenever the list starts anew. */
  number: number
}

/** A query's pages as one list, past the cache. Other variables, and a refresh that succeeds, start it anew. */
export function usePagedFeed<
  Data,
  Variables,
  Page extends { edges: unknown[]; cursorInfo: CursorInfo },
>(source: PagedFeedSource<Data, Variables>, options: PagedFeedOptions<Data, Variables, Page>) {
  const { variables, getPage, getNextCursor = whileHasMore, skip, onError } = options
  const context = { ...source.defaultContext, ...options.context }
  const first = useDocumentQuery<Data, Variables>(source.query, {
    variables,
    context,
    // What an earlier visit has left shows until the list of now is there.
    fetchPolicy: options.fetchPolicy ?? 'cache-and-network',
    skip,
    onError,
    notifyOnNetworkStatusChange: true,
  })

  const request = JSON.stringify(variables)
  const [list, setList] = useState<List>({ request, number: 0 })
  const isKeeping = options.keepsEntries && first.loading && !first.data
  const data = isKeeping ? first.previousData : first.data
  if (list.request !== request && !isKeeping) setList({ request, number: list.number + 1 })

  const { stories, lastPage, isFetchingMore, failure, fetchMore, ...pages } = useStoryPages({
    firstPage: data && getPage(data),
    listKey: String(list.number),
    getNextCursor: page => getNextCursor(page.cursorInfo),
    async fetchPage(cursor) {
      options.onNextPage?.()
      const { data } = await first.client.query<Data>({
        query: source.query,
        variables: { ...variables, ...options.laterVariables, cursor },
        context,
        fetchPolicy: 'no-cache',
      })
      const page = data && getPage(data)
      if (page) options.onLaterPage?.(page)
      return page
    },
  })
  const loading = first.loading || isFetchingMore

  return {
    ...pages,
    entries: stories,
    /** The first page has been answered, if only with nothing. */
    isAnswered: first.data !== undefined,
    /** Of the latest page. Missing until the first has arrived. */
    cursorInfo: lastPage?.cursorInfo,
    /** Any page is on its way. */
    loading,
    isFetchingMore,
    /** Of the first page. What was shown before stays in `entries`. */
    error: first.error,
    /** There is no first page. */
    hasFailed: Boolean(first.error) && first.data === undefined,
    hasNextPageFailed: failure !== undefined,
    /** Of the next page. */
    failure,
    fetchMore() {
      if (!loading) void fetchMore()
    },
    /** Tells whether it has succeeded. */
    refresh: refreshWith(first.refetch, setList),
  }
}

/** Made out here, since lists keep it for long: among the hook's values it would hold all old pages. */
const refreshWith =
  (refetch: () => Promise<unknown>, setList: Dispatch<SetStateAction<List>>) => () =>
    refetch().then(
      () => {
        setList(before => ({ ...before, number: before.number + 1 }))
        return true
      },
      () => false,
    )

const whileHasMore = ({ hasMore, nextCursor }: CursorInfo) => (hasMore ? nextCursor : undefined)

/** For feeds that are read no further than a number of pages. */
export const upToPage =
  (last: number) =>
  ({ nextCursor }: CursorInfo) =>
    nextCursor === String(last + 1) ? undefined : nextCursor

/** Each record at its first place. The indexes stay those of the whole list, as events count them. */
export function withoutRepeats<
  Entry extends { id: string } | { objectID: string } | { object: { id: string } | null },
>(entries: readonly Entry[]) {
  const seen = new Set<string | undefined>()
  return entries.flatMap((entry, index) => {
    const id = idOf(entry)
    if (seen.has(id)) return []
    seen.add(id)
    return [{ entry, index }]
  })
}

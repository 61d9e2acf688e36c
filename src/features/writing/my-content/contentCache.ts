import type { ApolloCache, ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import type {
  CursorInfo,
  Draft,
  FindCurrentUserContentStatistic,
  SimpleDraft,
  StoryMini,
  StoryPublicationSubmission,
} from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import FindCurrentUserContentStatisticQuery from '../operations/FindCurrentUserContentStatisticQuery'
import { draftList, PAGE_SIZE, publishedList, submissionList } from './contentLists'

export interface ContentList {
  query: DocumentNode
  variables: object
  /** The query's root field with the list. */
  field: string
}

export interface Connection<Edge> {
  edges: Edge[]
  cursorInfo: CursorInfo
}

type Patch<Data> = (cached: Data) => Data
type CountName = Exclude<keyof FindCurrentUserContentStatistic, '__typename'>

export interface ContentPatches {
  composeStatistics?: Patch<FindCurrentUserContentStatistic>
  composePendings?: Patch<Connection<StoryPublicationSubmission>>
  composeRejected?: Patch<Connection<StoryPublicationSubmission>>
  composeDraft?: Patch<Connection<SimpleDraft>>
  composePublished?: Patch<Connection<StoryMini>>
}

/** Returns a function that updates the cached lists and counts of "Konten Saya" after a mutation. */
export function useUpdateContentCache() {
  const { cache } = useApolloClient()
  const userID = useFindCurrentUserQuery().data?.FindCurrentUser?.id
  return (patches: ContentPatches) => {
    if (!userID) return
    const statistic = { query: FindCurrentUserContentStatisticQuery.query, variables: { userID } }
    patchQuery(cache, statistic, patches.composeStatistics)
    patchList(cache, submissionList('PENDING_REVIEW'), patches.composePendings)
    patchList(cache, submissionList('REJECTED'), patches.composeRejected)
    patchList(cache, draftList, patches.composeDraft)
    patchList(cache, publishedList(userID), patches.composePublished)
  }
}

/**
 * Refetches the list of drafts and the counts. For changes after which the cache can't be updated without the server.
 */
export const refetchDrafts = (client: ApolloClient) =>
  client.refetchQueries({
    include: [draftList.query, FindCurrentUserContentStatisticQuery.query],
  })

export function putSavedDraftFirst(cache: ApolloCache, saved: Draft, isRevision: boolean) {
  const first = { ...saved, isRevision, updatedAt: new Date().toISOString() }
  patchList<SimpleDraft>(cache, draftList, list => ({
    ...list,
    edges: [first, ...list.edges.filter(({ id }) => id !== saved.id)],
  }))
}

export const changeCounts =
  (changes: Partial<Record<CountName, number>>): Patch<FindCurrentUserContentStatistic> =>
  statistic => {
    const newLists = Object.entries(changes).map(([name, change]) => {
      const list = statistic[name as CountName]
      return [name, list && { ...list, cursorInfo: addToCount(list.cursorInfo, change) }]
    })
    return { ...statistic, ...Object.fromEntries(newLists) }
  }

/** Inserts a record at the start of the list, or moves it there. */
export const insertFirst =
  <Edge extends { id: string }>(edge: Edge): Patch<Connection<Edge>> =>
  list =>
    replaceEdges(list, [edge, ...list.edges.filter(({ id }) => id !== edge.id)])

export const removeWhere =
  <Edge>(isRemoved: (edge: Edge) => boolean): Patch<Connection<Edge>> =>
  list => {
    const { edges, cursorInfo } = replaceEdges(
      list,
      list.edges.filter(edge => !isRemoved(edge)),
    )
    // The records after the deleted ones have moved up, some of them onto the last page that was fetched. So fetch that
    // page again.
    const nextCursor = String(Math.floor(edges.length / PAGE_SIZE) + 1)
    return { ...list, edges, cursorInfo: { ...cursorInfo, nextCursor } }
  }

const replaceEdges = <Edge>(list: Connection<Edge>, edges: Edge[]) => ({
  ...list,
  edges,
  cursorInfo: addToCount(list.cursorInfo, edges.length - list.edges.length),
})

const addToCount = <Info extends { count: number | null } | null>(info: Info, change: number) => ({
  ...info,
  count: Math.max(0, (info?.count ?? 0) + change),
})

function patchList<Edge>(cache: ApolloCache, list: ContentList, patch?: Patch<Connection<Edge>>) {
  if (!patch) return
  const { field, ...request } = list
  patchQuery<Record<string, Connection<Edge>>>(cache, request, data => ({
    [field]: patch(data[field]),
  }))
}

function patchQuery<Data>(
  cache: ApolloCache,
  request: Omit<ContentList, 'field'>,
  patch?: Patch<Data>,
) {
  if (!patch) return
  try {
    cache.updateQuery<Data>(
      request,
      cached => (cached ? patch(cached as Data) : undefined) as never,
    )
  } catch {
    // Ignored, because the mutation itself has succeeded. The next fetch updates the list.
  }
}

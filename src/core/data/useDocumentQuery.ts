import type {
  ApolloClient,
  ErrorPolicy,
  NetworkStatus,
  WatchQueryFetchPolicy,
} from '@apollo/client'
import { useQuery } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { useEffect, useEffectEvent } from 'react'
import type { DataError } from './errors'
import type { RequestContext } from './requestContext'

export interface QueryOptions<Data, Variables> {
  variables?: Variables
  context?: RequestContext
  fetchPolicy?: WatchQueryFetchPolicy
  nextFetchPolicy?: WatchQueryFetchPolicy
  errorPolicy?: ErrorPolicy
  skip?: boolean
  pollInterval?: number
  notifyOnNetworkStatusChange?: boolean
  returnPartialData?: boolean
  onCompleted?: (data: Data) => void
  onError?: (error: DataError) => void
}

interface FetchMoreOptions<Data, Variables> {
  variables?: Partial<Variables>
  context?: RequestContext
  /** The query's own `errorPolicy` applies only to its first page. */
  errorPolicy?: ErrorPolicy
  updateQuery?: (
    previous: Data,
    next: { fetchMoreResult: Data; variables: Partial<Variables> },
  ) => Data | undefined
}

export interface QueryResult<Data, Variables> {
  data: Data | undefined
  previousData?: Data
  loading: boolean
  error?: DataError
  networkStatus: NetworkStatus
  variables: Variables | undefined
  refetch: (variables?: Partial<Variables>) => Promise<{ data?: Data; error?: DataError }>
  fetchMore: (
    options: FetchMoreOptions<Data, Variables>,
  ) => Promise<{ data?: Data; error?: DataError }>
  /** If `change` returns undefined, the cache stays as it is. */
  updateQuery: (change: (previous: Data) => Data | undefined) => void
  client: ApolloClient
}

/**
 * Apollo's `useQuery` with `onCompleted` and `onError`, which it lacks, and without a re-render for each change of
 * `networkStatus`.
 */
export function useDocumentQuery<Data, Variables>(
  document: DocumentNode,
  { onCompleted, onError, ...options }: QueryOptions<Data, Variables> = {},
): QueryResult<Data, Variables> {
  const result = useQuery(document, {
    notifyOnNetworkStatusChange: false,
    ...options,
  } as never) as unknown as QueryResult<Data, Variables>
  const { data, error, loading } = result
  const report = useEffectEvent(() => {
    if (error) onError?.(error)
    else if (data !== undefined) onCompleted?.(data)
  })
  // New variables are a new request, even if its result is cached and `loading` never changes.
  const requestKey = onCompleted || onError ? JSON.stringify(options.variables) : ''

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of these means that a request has ended
  useEffect(() => {
    if (!loading && !options.skip) report()
  }, [loading, error, options.skip, requestKey])

  // With `skip` set while the request is in flight, `useQuery` drops the response and stays at `loading`.
  return options.skip ? { ...result, loading: false } : result
}

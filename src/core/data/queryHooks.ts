import type {
  ApolloClient,
  ErrorPolicy,
  FetchPolicy,
  NetworkStatus,
  OperationVariables,
  WatchQueryFetchPolicy,
} from '@apollo/client'
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { DataError } from './errors'
import type { Mutation, MutationFunction, MutationOptions, MutationResult } from './Mutation'
import type { Query } from './Query'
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

export interface FetchMoreOptions<Data, Variables> {
  variables?: Partial<Variables>
  context?: RequestContext
  updateQuery?: (
    previous: Data,
    next: { fetchMoreResult: Data; variables: Partial<Variables> },
  ) => Data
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
  updateQuery: (change: (previous: Data) => Data) => void
  client: ApolloClient
}

/**
 * A query class as the hooks see it: the document and the flags that it brings. A module's further
 * document comes as a plain object, with its own types given to the hook.
 */
interface QuerySource<Data, Variables> {
  query: DocumentNode
  defaultContext?: RequestContext
  prototype?: Query<Data, Variables>
}

interface MutationClass<Data, Variables> {
  new (props: never): Mutation<Data, Variables>
  mutation: DocumentNode
}

/** Runs a document. The client's own hook reports no completion and redraws on every network step. */
export function useDocumentQuery<Data, Variables>(
  document: DocumentNode,
  { onCompleted, onError, ...options }: QueryOptions<Data, Variables> = {},
): QueryResult<Data, Variables> {
  const result = useQuery(document, {
    notifyOnNetworkStatusChange: false,
    ...options,
  } as never) as unknown as QueryResult<Data, Variables>
  const { data, error, loading } = result
  const callbacks = useRef({ onCompleted, onError })
  callbacks.current = { onCompleted, onError }
  const variablesKey = JSON.stringify(options.variables)
  const latest = useRef({ data })
  latest.current = { data }

  // biome-ignore lint/correctness/useExhaustiveDependencies: other variables are another request, even when both answers are cached
  useEffect(() => {
    if (loading || options.skip) return
    if (error) callbacks.current.onError?.(error)
    else if (latest.current.data !== undefined) callbacks.current.onCompleted?.(latest.current.data)
  }, [loading, error, options.skip, variablesKey])

  return result
}

type UseQueryClass<Data, Variables> = (
  options?: QueryOptions<Data, Variables>,
) => QueryResult<Data, Variables>

/** A hook that sends only the caller's own request flags. */
export function plainHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): UseQueryClass<Data, Variables> {
  return options => useDocumentQuery<Data, Variables>(source.query, options)
}

/** A hook whose class's request flags hold, key by key, unless the caller sets them. */
export function mergingHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): UseQueryClass<Data, Variables> {
  return options =>
    useDocumentQuery<Data, Variables>(source.query, {
      ...options,
      context: { ...source.defaultContext, ...options?.context },
    })
}

/** A hook whose class's request flags hold only while the caller gives no context at all. */
export function defaultingHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): UseQueryClass<Data, Variables> {
  return options =>
    useDocumentQuery<Data, Variables>(source.query, {
      context: source.defaultContext,
      ...options,
    })
}

export type LazyQueryOptions<Data, Variables> = Omit<QueryOptions<Data, Variables>, 'skip'>

export type LazyQuery<Data, Variables> = [
  run: (options?: LazyQueryOptions<Data, Variables>) => Promise<{ data?: Data; error?: DataError }>,
  result: QueryResult<Data, Variables> & { called: boolean },
]

/** Sends nothing until its function is called. Each call may bring a fetch policy of its own. */
export function lazyHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): (options?: LazyQueryOptions<Data, Variables>) => LazyQuery<Data, Variables> {
  return options => {
    const { onCompleted, onError, variables, context, ...hookOptions } = options ?? {}
    const [fetchPolicy, setFetchPolicy] = useState<WatchQueryFetchPolicy | undefined>()
    const [execute, result] = useLazyQuery(source.query, {
      notifyOnNetworkStatusChange: true,
      ...hookOptions,
      fetchPolicy: fetchPolicy ?? hookOptions.fetchPolicy,
    } as never)
    const client = result.client
    const latest = useRef({ onCompleted, onError, variables, context })
    latest.current = { onCompleted, onError, variables, context }

    const run = useCallback(
      async (call: LazyQueryOptions<Data, Variables> = {}) => {
        const base = latest.current
        const request = {
          variables: { ...base.variables, ...call.variables } as OperationVariables,
          context: { ...base.context, ...call.context },
        }
        let answer: { data?: Data; error?: DataError }
        if (call.fetchPolicy && call.fetchPolicy !== 'cache-first') {
          // The hook has one policy for all its calls, so this call's request is made beside it.
          setFetchPolicy(undefined)
          answer = await client
            .query({
              query: source.query,
              fetchPolicy: call.fetchPolicy as FetchPolicy,
              ...request,
            } as never)
            .then(
              reply => reply as { data?: Data; error?: DataError },
              (error: DataError) => ({ error }),
            )
          if (!answer.error) await execute(request as never)
        } else {
          answer = (await execute(request as never)) as { data?: Data; error?: DataError }
        }
        if (answer.error) (call.onError ?? base.onError)?.(answer.error)
        else if (answer.data) (call.onCompleted ?? base.onCompleted)?.(answer.data)
        return answer
      },
      [client, execute],
    )
    return [run, result as unknown as QueryResult<Data, Variables> & { called: boolean }]
  }
}

export function mutationHook<Data, Variables>(
  mutationClass: MutationClass<Data, Variables>,
): (
  options?: MutationOptions<Data, Variables>,
) => [MutationFunction<Data, Variables>, MutationResult<Data>] {
  return options =>
    useMutation(mutationClass.mutation, options as never) as unknown as [
      MutationFunction<Data, Variables>,
      MutationResult<Data>,
    ]
}

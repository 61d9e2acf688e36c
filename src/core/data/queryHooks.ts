import { useLazyQuery, useMutation } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { useCallback, useLayoutEffect, useRef } from 'react'
import type { DataError } from './errors'
import type { Mutation, MutationFunction, MutationOptions, MutationResult } from './Mutation'
import type { Query } from './Query'
import type { RequestContext } from './requestContext'
import { type QueryOptions, type QueryResult, useDocumentQuery } from './useDocumentQuery'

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
  return (options = {}) => {
    const { onCompleted, onError, variables, context, ...hookOptions } = options
    const [execute, result] = useLazyQuery(source.query, hookOptions as never)
    const { observable } = result
    const latest = useRef(options)
    useLayoutEffect(() => {
      latest.current = options
    })

    const run = useCallback(
      async (call: LazyQueryOptions<Data, Variables> = {}) => {
        const base = latest.current
        const fetchPolicy = call.fetchPolicy ?? base.fetchPolicy ?? 'cache-first'
        // The client keeps one policy for all calls and falls back to the initial one.
        observable.applyOptions({ fetchPolicy, initialFetchPolicy: fetchPolicy } as never)
        const { data, error } = await execute({
          variables: { ...base.variables, ...call.variables },
          context: { ...base.context, ...call.context },
        } as never).catch((failure: DataError) => ({ data: undefined, error: failure }))
        if (error) (call.onError ?? base.onError)?.(error)
        else (call.onCompleted ?? base.onCompleted)?.(data as Data)
        return { data: data as Data | undefined, error }
      },
      [observable, execute],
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

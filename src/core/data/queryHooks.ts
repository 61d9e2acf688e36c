import { useLazyQuery, useMutation } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { useCallback, useLayoutEffect, useRef } from 'react'
import type { DataError } from './errors'
import type { Mutation, MutationFunction, MutationOptions, MutationResult } from './Mutation'
import type { Query } from './Query'
import type { RequestContext } from './requestContext'
import { type QueryOptions, type QueryResult, useDocumentQuery } from './useDocumentQuery'

/** A query class, or a plain object with a `query`. With a plain object the hook's type arguments must be given. */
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

/** A hook for a query without a `defaultContext`. */
export function plainHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): UseQueryClass<Data, Variables> {
  return options => useDocumentQuery<Data, Variables>(source.query, options)
}

/** A hook that merges the caller's `context` into the class's `defaultContext`. */
export function mergingHook<Data, Variables>(
  source: QuerySource<Data, Variables>,
): UseQueryClass<Data, Variables> {
  return options =>
    useDocumentQuery<Data, Variables>(source.query, {
      ...options,
      context: { ...source.defaultContext, ...options?.context },
    })
}

/** A hook with the class's `defaultContext`. If the caller passes a `context`, that replaces it completely. */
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

/** A hook that sends nothing until its function is called. Each call can have a `fetchPolicy` of its own. */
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
        // `useLazyQuery` has one `fetchPolicy` for all calls, and returns to the initial one after each.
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

/**
 * A hook whose function sends a mutation. On a slow phone two quick taps on a button arrive together, before React has
 * disabled it. So until the next render, a second call with the same variables only returns the first one's promise.
 */
export function mutationHook<Data, Variables>(
  mutationClass: MutationClass<Data, Variables>,
): (
  options?: MutationOptions<Data, Variables>,
) => [MutationFunction<Data, Variables>, MutationResult<Data>] {
  type Mutate = MutationFunction<Data, Variables>
  return options => {
    const [execute, result] = useMutation(mutationClass.mutation, options as never)
    const last = useRef<{ key?: string; promise: ReturnType<Mutate> }>(undefined)
    useLayoutEffect(() => {
      last.current = undefined
    })
    const mutate = useCallback<Mutate>(
      call => {
        const key = JSON.stringify(call?.variables)
        if (last.current && last.current.key === key) return last.current.promise
        const promise = (execute as unknown as Mutate)(call)
        last.current = { key, promise }
        return promise
      },
      [execute],
    )
    return [mutate, result as unknown as MutationResult<Data>]
  }
}

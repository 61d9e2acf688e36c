import { useApolloClient } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { useEffect, useMemo, useState } from 'react'
import type { Query } from './Query'

interface Source<Data, Variables> {
  query: DocumentNode
  prototype?: Query<Data, Variables>
}

interface Options<Variables> {
  variables: Variables
  skip?: boolean
}

/**
 * A query's answer as the cache has it, which the server is asked for while it is missing. For the rows
 * of long lists, where the query hook's own observers would cost a good part of each card's drawing.
 */
export function useCachedAnswer<Data, Variables extends object>(
  { query }: Source<Data, Variables>,
  { variables, skip = false }: Options<NoInfer<Variables>>,
): Data | undefined {
  const client = useApolloClient()
  const key = JSON.stringify(variables)
  const { follow, read, ask } = useMemo(() => {
    const request = { query, variables: JSON.parse(key) }
    const { cache } = client
    return {
      follow: (callback: () => void) => cache.watch({ ...request, optimistic: true, callback }),
      read: () => cache.readQuery<Data>(request, true) ?? undefined,
      // A failure is told by the request layer. The next row that shows the record asks again.
      ask: () => client.query({ ...request, fetchPolicy: 'cache-first' }).catch(() => {}),
    }
  }, [client, query, key])
  // Not an external store for React, which would draw all cards anew, at one go, if a page's counts
  // arrived while it was drawing them.
  const [later, setLater] = useState<{ read: typeof read; answer: Data | undefined }>()
  const answer = skip ? undefined : later?.read === read ? later.answer : read()
  useEffect(() => {
    if (skip) return
    const look = () => {
      const next = read()
      if (next !== answer) setLater({ read, answer: next })
    }
    look()
    return follow(look)
  }, [skip, follow, read, answer])

  const isMissing = !skip && answer === undefined
  useEffect(() => {
    if (!isMissing) return
    // The reader sees the row first.
    const timer = setTimeout(ask)
    return () => clearTimeout(timer)
  }, [isMissing, ask])
  return answer
}

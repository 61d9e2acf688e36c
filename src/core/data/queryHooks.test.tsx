import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { NEVER, of, throwError } from 'rxjs'
import { gql } from './gql'
import { Mutation } from './Mutation'
import { Query } from './Query'
import { defaultingHook, lazyHook, mergingHook, mutationHook, plainHook } from './queryHooks'
import type { RequestContext } from './requestContext'
import { useDocumentQuery } from './useDocumentQuery'

interface Data {
  FindTopicBySlug: { id: string }
}
interface Variables {
  slug: string
}

const query = gql`query findTopicBySlug($slug: String!) { FindTopicBySlug(slug: $slug) { id } }`
class TopicQuery extends Query<Data, Variables> {
  static query = query
  static defaultContext: RequestContext = { persistedQuery: true, cacheTtl: 60 }
}

/**
 * Records the context of each request. The response has the number of the request in its id. The slug "bad" gets an
 * error, and "slow" no response.
 */
function startClient() {
  const contexts: RequestContext[] = []
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ variables, getContext }) => {
      const { persistedQuery, cacheTtl, singleFetch } = getContext()
      contexts.push({ persistedQuery, cacheTtl, singleFetch })
      if (variables.slug === 'bad') return throwError(() => new Error('no such topic'))
      if (variables.slug === 'slow') return NEVER
      const id = `${variables.slug}-${contexts.length}`
      return of({ data: { FindTopicBySlug: { __typename: 'Topic', id } } })
    }),
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )
  return { contexts, wrapper }
}

const variables = { slug: 'jakarta' }

test.each([
  ['merging', mergingHook, { persistedQuery: false, cacheTtl: 60 }],
  ['defaulting', defaultingHook, { persistedQuery: false }],
  ['plain', plainHook, { persistedQuery: false }],
])('a %s hook sends the right context', async (_name, makeHook, expected) => {
  const { contexts, wrapper } = startClient()
  const useTopic = makeHook(TopicQuery)
  renderHook(() => useTopic({ variables, context: { persistedQuery: false } }), { wrapper })
  await waitFor(() => expect(contexts).toEqual([expected]))
})

test('a query class renders its result and merges the `context` prop into its `defaultContext`', async () => {
  const { contexts, wrapper } = startClient()
  const renderID = jest.fn((_id?: string) => null)
  render(
    <TopicQuery query={query} variables={variables} context={{ singleFetch: true }}>
      {({ data }) => renderID(data?.FindTopicBySlug.id)}
    </TopicQuery>,
    { wrapper },
  )
  await waitFor(() => expect(renderID).toHaveBeenLastCalledWith('jakarta-1'))
  expect(contexts).toEqual([{ persistedQuery: true, cacheTtl: 60, singleFetch: true }])
  expect(TopicQuery.defaultContext).toEqual({ persistedQuery: true, cacheTtl: 60 })
})

test('`onCompleted` is called once for each request, with its own data', async () => {
  const { wrapper } = startClient()
  const onCompleted = jest.fn()
  const onError = jest.fn()
  const { rerender } = renderHook(
    ({ slug }: Variables) =>
      useDocumentQuery<Data, Variables>(query, { variables: { slug }, onCompleted, onError }),
    { wrapper, initialProps: { slug: 'a' } },
  )
  const reported = () => onCompleted.mock.calls.map(([data]) => data.FindTopicBySlug.id)
  await waitFor(() => expect(reported()).toEqual(['a-1']))
  rerender({ slug: 'a' })
  rerender({ slug: 'b' })
  await waitFor(() => expect(reported()).toEqual(['a-1', 'b-2']))
  rerender({ slug: 'a' })
  await waitFor(() => expect(reported()).toEqual(['a-1', 'b-2', 'a-1']))
  rerender({ slug: 'bad' })
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1))
  expect(onCompleted).toHaveBeenCalledTimes(3)
})

test('a query that is skipped while its request is in flight is no longer loading', () => {
  const { wrapper } = startClient()
  const { result, rerender } = renderHook(
    ({ skip }: { skip: boolean }) =>
      useDocumentQuery<Data, Variables>(query, { variables: { slug: 'slow' }, skip }),
    { wrapper, initialProps: { skip: false } },
  )
  expect(result.current.loading).toBe(true)
  rerender({ skip: true })
  expect(result.current.loading).toBe(false)
})

test('a lazy query sends nothing until it is called, and each call has its own `fetchPolicy`', async () => {
  const { contexts, wrapper } = startClient()
  const useLazyTopic = lazyHook(TopicQuery)
  const onCompleted = jest.fn()
  const { result } = renderHook(() => useLazyTopic({ onCompleted }), { wrapper })
  const [run] = result.current
  expect(result.current[1].called).toBe(false)

  const ids: unknown[] = []
  const call = (slug: string, fetchPolicy?: 'network-only') =>
    act(async () => {
      const { data, error } = await run({ variables: { slug }, fetchPolicy })
      ids.push(data?.FindTopicBySlug.id ?? error?.message)
    })
  await call('a')
  await call('a')
  await call('a', 'network-only')
  await call('b', 'network-only')
  await call('a')
  await call('bad')
  expect(ids).toEqual(['a-1', 'a-1', 'a-2', 'b-3', 'a-2', 'no such topic'])
  expect(onCompleted).toHaveBeenCalledTimes(5)
  expect(contexts).toHaveLength(4)
  expect(result.current[0]).toBe(run)
})

test('a mutation class sends nothing until its function is called, and then renders the result', async () => {
  const { wrapper } = startClient()
  const mutation = gql`mutation pinTopic($slug: String!) { FindTopicBySlug(slug: $slug) { id } }`
  const states: unknown[] = []
  let pin: () => Promise<unknown> = async () => {}
  render(
    <Mutation<Data, Variables> mutation={mutation} variables={variables}>
      {(mutate, { called, loading, data }) => {
        pin = mutate
        states.push([called, loading, data?.FindTopicBySlug.id])
        return null
      }}
    </Mutation>,
    { wrapper },
  )
  expect(states).toEqual([[false, false, undefined]])
  await act(async () => {
    await expect(pin()).resolves.toMatchObject({ data: { FindTopicBySlug: { id: 'jakarta-1' } } })
  })
  expect(states.at(-1)).toEqual([true, false, 'jakarta-1'])
})

test('two calls of a mutation before the next render send it once, unless their variables differ', async () => {
  const { contexts, wrapper } = startClient()
  class PinTopic extends Mutation<Data, Variables> {
    static mutation = gql`mutation pinTopic($slug: String!) { FindTopicBySlug(slug: $slug) { id } }`
  }
  const usePinTopic = mutationHook(PinTopic)
  const onCompleted = jest.fn()
  const { result } = renderHook(() => usePinTopic(), { wrapper })
  const pin = (...slugs: string[]) =>
    act(async () => {
      const [mutate] = result.current
      await Promise.all(slugs.map(slug => mutate({ variables: { slug }, onCompleted })))
    })
  await pin('a', 'a')
  expect([contexts.length, onCompleted.mock.calls.length]).toEqual([1, 1])
  await pin('a', 'b')
  expect(contexts).toHaveLength(3)
})

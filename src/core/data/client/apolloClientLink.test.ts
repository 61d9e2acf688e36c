import { createHash } from 'node:crypto'
import { gql } from '@/core/data/gql'
import { keyValues } from '@/platform/keyValues'
import { settings } from '@/settings'
import { fakeFetch, type ReceivedRequest } from '@/testing/fakeFetch'
import type { RequestContext } from '../requestContext'
import { apolloClient } from './apolloClient'
import { cache } from './cache'

const tracker = { cache: { setItem: async () => true } }
const topicQuery = gql`query findTopicBySlug($slug: String!) { FindTopicBySlug(slug: $slug) { id } }`
const likeMutation = gql`mutation createLike($like: LikeInput!) { CreateLike(like: $like) { id } }`

const topic = ({ slug }: { slug: string }) => ({
  data: { FindTopicBySlug: { __typename: 'Topic', id: slug } },
})

/** Responds to every operation: one in the URL, one in the body or a whole batch. */
function respondToAll({ url, body }: ReceivedRequest) {
  if (Array.isArray(body)) return { body: body.map(({ variables }) => topic(variables)) }
  const { variables } = (body ?? {}) as { variables?: { slug: string; like?: object } }
  if (variables?.like) return { body: { data: { CreateLike: { __typename: 'Like', id: 'l1' } } } }
  return { body: topic(variables ?? JSON.parse(url.searchParams.get('variables') ?? '{}')) }
}

const find = (client: ReturnType<typeof apolloClient>, slug: string, context?: RequestContext) =>
  client.query({ query: topicQuery, variables: { slug }, context, fetchPolicy: 'network-only' })

beforeEach(async () => {
  keyValues.keys().forEach(keyValues.remove)
  await cache.reset()
})

test('a persisted query is sent to the caching endpoint with its hash, and its URL has a fixed order', async () => {
  const requests = fakeFetch(respondToAll)
  const context = { persistedQuery: true, cacheTtl: 60, deduplicate: true }
  const { data } = await find(apolloClient(tracker), 'jakarta', context)

  expect(data).toMatchObject(topic({ slug: 'jakarta' }).data)
  const [{ method, url, headers }] = requests
  expect(method).toBe('GET')
  expect(url.href.startsWith(settings.PUBLIC_GRAPHQL_CDN_ENDPOINT)).toBe(true)
  expect([...url.searchParams.keys()]).toEqual([
    'operationName',
    'variables',
    'extensions',
    'cache-ttl',
    'deduplicate',
  ])
  expect(JSON.parse(url.searchParams.get('extensions') ?? '')).toEqual({
    persistedQuery: { version: 1, sha256Hash: expect.stringMatching(/^[0-9a-f]{64}$/) },
  })
  expect(headers).toMatchObject({
    'cache-ttl': '60',
    deduplicate: '1',
    'content-type': 'text/plain',
  })
  expect(headers.Authorization ?? headers.authorization).toBeUndefined()

  const query = gql`query findAllChannels { FindAllChannels { id } }`
  await apolloClient(tracker).query({ query, context: { persistedQuery: true } })
  expect([...requests[1].url.searchParams.keys()]).toEqual(['operationName', 'extensions'])
})

test.each([
  ['query', { persistedQuery: true }, 'GET'],
  ['mutation', {}, 'POST'],
])('a %s with an unknown hash is sent again with its full text', async (kind, context, first) => {
  const requests = fakeFetch(request =>
    (request.body as { query?: string } | undefined)?.query
      ? respondToAll(request)
      : { body: { errors: [{ message: 'PersistedQueryNotFound' }] } },
  )
  const client = apolloClient(tracker)
  if (kind === 'query') await find(client, 'jakarta', context)
  else await client.mutate({ mutation: likeMutation, variables: { like: { objectID: 's1' } } })

  expect(requests.map(({ method }) => method)).toEqual([first, 'POST'])
  const [{ url }, { url: secondUrl, body }] = requests
  expect(secondUrl.origin + secondUrl.pathname).toBe(url.origin + url.pathname)
  const { query, extensions } = body as { query: string; extensions: { persistedQuery: object } }
  const sha256Hash = createHash('sha256').update(query).digest('hex')
  expect(extensions.persistedQuery).toEqual({ version: 1, sha256Hash })
})

test('a retry of a persisted query is a GET first, and then a POST with the full text', async () => {
  const replies = [
    { status: 503, body: 'busy' },
    { body: { errors: [{ message: 'PersistedQueryNotFound' }] } },
    { body: topic({ slug: 'jakarta' }) },
  ]
  const requests = fakeFetch(() => replies.shift() ?? { body: '' })
  await find(apolloClient(tracker), 'jakarta', { persistedQuery: true })
  expect(requests.map(({ method }) => method)).toEqual(['GET', 'GET', 'POST'])
  expect(requests[2].url.search).toBe('')
})

test('a retry after the end of the session has no token', async () => {
  keyValues.set('access_token', 'old')
  const requests = fakeFetch(request => {
    if (requests.length > 1) return respondToAll(request)
    keyValues.remove('access_token')
    return { status: 503, body: 'busy' }
  })
  await find(apolloClient(tracker), 'jakarta', { singleFetch: true })
  expect(requests.map(({ headers }) => headers.authorization)).toEqual(['Bearer old', undefined])
})

test('six simultaneous queries are sent as a batch of five and a batch of one', async () => {
  const requests = fakeFetch(respondToAll)
  const client = apolloClient(tracker)
  const slugs = ['a', 'b', 'c', 'd', 'e', 'f']
  const results = await Promise.all(slugs.map(slug => find(client, slug)))

  expect(requests.map(({ body }) => (body as unknown[]).length)).toEqual([5, 1])
  expect(results.map(({ data }) => data)).toMatchObject(slugs.map(slug => topic({ slug }).data))
})

test('queries with other headers, with `singleFetch` and mutations aren’t batched', async () => {
  const requests = fakeFetch(respondToAll)
  const client = apolloClient(tracker)
  await Promise.all([
    find(client, 'a'),
    find(client, 'b', { deduplicate: true }),
    find(client, 'c', { singleFetch: true }),
    client.mutate({
      mutation: likeMutation,
      variables: { like: {} },
      context: { singleFetch: true },
    }),
  ])
  const sent = requests.map(({ url, body }) => [url.search, Array.isArray(body)])
  expect(sent).toHaveLength(4)
  expect(sent).toContainEqual(['', true])
  expect(sent).toContainEqual(['?deduplicate=1', true])
  const mutation = requests.find(({ body }) => (body as { extensions?: object }).extensions)
  expect(mutation?.body).not.toHaveProperty('query')
})

test('a request has headers for the token, the version and the caller’s context', async () => {
  keyValues.set('access_token', 'token-1')
  const requests = fakeFetch(respondToAll)
  await find(apolloClient(tracker), 'a', { noCache: 1, captchaToken: 'solved' })
  expect(requests[0].headers).toMatchObject({
    authorization: 'Bearer token-1',
    'release-version': expect.stringMatching(/^android-v/),
    'captcha-token-key': 'solved',
    'no-cache': 'zamoret',
  })
})

test('Android’s HTTP client may send queries and likes again, but no other mutation', async () => {
  const requests = fakeFetch(respondToAll)
  const client = apolloClient(tracker)
  const like = { mutation: likeMutation, variables: { like: {} } }
  await find(client, 'a')
  await client.mutate({ ...like, context: { debounceKey: 's1-like' } })
  await client.mutate(like)
  expect(requests.map(({ headers }) => headers.connection)).toEqual([undefined, undefined, 'close'])
})

test('of several quick taps only the last is sent, and all get its result', async () => {
  jest.useFakeTimers()
  const requests = fakeFetch(respondToAll)
  const client = apolloClient(tracker)
  const tap = (objectID: string) =>
    client.mutate({
      mutation: likeMutation,
      variables: { like: { objectID } },
      context: { debounceKey: 's1-like' },
    })
  const taps = []
  for (const objectID of ['first', 'second', 'third']) {
    taps.push(tap(objectID))
    await jest.advanceTimersByTimeAsync(400)
  }
  expect(requests).toHaveLength(0)
  await jest.advanceTimersByTimeAsync(100)
  const results = await Promise.all(taps)
  jest.useRealTimers()

  expect(requests).toHaveLength(1)
  expect(requests[0].body).toMatchObject({ variables: { like: { objectID: 'third' } } })
  expect(results.map(({ data }) => data)).toEqual(Array(3).fill(results[0].data))
})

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

/** Answers every operation, whether it comes by the address, alone or in a batch. */
function answerAll({ url, body }: ReceivedRequest) {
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

test('a persisted query goes to the caching endpoint under its digest, in a fixed address', async () => {
  const requests = fakeFetch(answerAll)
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
])('an unknown digest of a %s costs one POST with the full text', async (kind, context, first) => {
  const requests = fakeFetch(request =>
    (request.body as { query?: string } | undefined)?.query
      ? answerAll(request)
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

test('a persisted query that is sent again after an outage asks by GET first, then by POST', async () => {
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

test('a query that is asked again after the end of the session goes without its token', async () => {
  keyValues.set('access_token', 'old')
  const requests = fakeFetch(request => {
    if (requests.length > 1) return answerAll(request)
    keyValues.remove('access_token')
    return { status: 503, body: 'busy' }
  })
  await find(apolloClient(tracker), 'jakarta', { singleFetch: true })
  expect(requests.map(({ headers }) => headers.authorization)).toEqual(['Bearer old', undefined])
})

test('six queries of one instant go as a batch of five and one more', async () => {
  const requests = fakeFetch(answerAll)
  const client = apolloClient(tracker)
  const slugs = ['a', 'b', 'c', 'd', 'e', 'f']
  const answers = await Promise.all(slugs.map(slug => find(client, slug)))

  expect(requests.map(({ body }) => (body as unknown[]).length)).toEqual([5, 1])
  expect(answers.map(({ data }) => data)).toMatchObject(slugs.map(slug => topic({ slug }).data))
})

test('queries with other headers, single ones and writes stay out of the batch', async () => {
  const requests = fakeFetch(answerAll)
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
  const write = requests.find(({ body }) => (body as { extensions?: object }).extensions)
  expect(write?.body).not.toHaveProperty('query')
})

test('a request carries the token, the version and what the caller asks for', async () => {
  keyValues.set('access_token', 'token-1')
  const requests = fakeFetch(answerAll)
  await find(apolloClient(tracker), 'a', { noCache: 1, captchaToken: 'solved' })
  expect(requests[0].headers).toMatchObject({
    authorization: 'Bearer token-1',
    'release-version': expect.stringMatching(/^android-v/),
    'captcha-token-key': 'solved',
    'no-cache': 'zamoret',
  })
})

test('a burst of taps sends the last one only, and every tap gets its answer', async () => {
  jest.useFakeTimers()
  const requests = fakeFetch(answerAll)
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
  const answers = await Promise.all(taps)
  jest.useRealTimers()

  expect(requests).toHaveLength(1)
  expect(requests[0].body).toMatchObject({ variables: { like: { objectID: 'third' } } })
  expect(answers.map(({ data }) => data)).toEqual(Array(3).fill(answers[0].data))
})

import { gql } from '@/core/data/gql'
import { fakeFetch } from '@/testing/fakeFetch'
import { apolloClient } from './apolloClient'
import { cache } from './cache'

beforeEach(() => cache.reset())

test.each([
  ['Topic:k1', { __typename: 'Topic', _key: 'k1', id: 't1' }],
  ['Video:v1', { __typename: 'Video', _key: 'k1', id: 'v1' }],
  ['Video:k1', { __typename: 'Video', _key: 'k1' }],
  [
    'StoryStatistic:s1:VIDEO_STORY',
    { __typename: 'StoryStatistic', storyID: 's1', storyType: 'VIDEO_STORY' },
  ],
  ['Collection:mudik', { __typename: 'Collection', id: 'c1', slug: 'mudik', updatedAt: null }],
  [
    'Collection:mudik:2026',
    { __typename: 'Collection', id: 'c1', slug: 'mudik', updatedAt: '2026' },
  ],
  [
    'ContentFeedItem:STORY:s1',
    { __typename: 'ContentFeedItem', id: 'i1', objectType: 'STORY', objectID: 's1' },
  ],
  ['Comment:m1', { __typename: 'Comment', id: 'm1' }],
  ['Comment:Pin:m1', { __typename: 'Comment', id: 'm1', isPinned: null }],
  ['Story:{"slug":"banjir"}', { __typename: 'Story', id: 's1', slug: 'banjir' }],
  [undefined, { __typename: 'Media', id: '' }],
  [undefined, { __typename: 'CursorInfo', cursor: '1' }],
])('%s identifies %j', (id, record) => {
  expect(cache.identify(record)).toBe(id)
})

const feedQuery = gql`
  query findContentFeed($cursor: String, $size: Int) {
    FindContentFeed(cursor: $cursor, size: $size) { edges { id } cursorInfo { cursor nextCursor } }
  }
`
const page = (cursor: string, ...ids: string[]) => ({
  __typename: 'ContentFeedCursor',
  edges: ids.map(id => ({ __typename: 'ContentFeedItem', id })),
  cursorInfo: { __typename: 'CursorInfo', cursor, nextCursor: String(Number(cursor) + 1) },
})
const write = (cursor: string | undefined, ...ids: string[]) =>
  cache.writeQuery({
    query: feedQuery,
    variables: { cursor, size: 2 },
    data: { FindContentFeed: page(cursor ?? '1', ...ids) },
  })
const feed = () => {
  const stored = cache.readQuery<{ FindContentFeed: ReturnType<typeof page> }>({
    query: feedQuery,
    variables: { size: 2 },
  })?.FindContentFeed
  return [stored?.cursorInfo.cursor, ...(stored?.edges.map(({ id }) => id) ?? [])]
}

test('the next page of a feed is appended, and a new first page replaces all pages', () => {
  write(undefined, 'a', 'b')
  write('2', 'c', 'd')
  write('3', 'e')
  expect(feed()).toEqual(['3', 'a', 'b', 'c', 'd', 'e'])
  write('1', 'x', 'a')
  expect(feed()).toEqual(['1', 'x', 'a'])
  write('2', 'b')
  expect(feed()).toEqual(['2', 'x', 'a', 'b'])
})

test('a next page that is null leaves the earlier pages in the cache', () => {
  write(undefined, 'a')
  const variables = { cursor: '2', size: 2 }
  cache.writeQuery({ query: feedQuery, variables, data: { FindContentFeed: null } })
  expect(feed()).toEqual(['1', 'a'])
})

test('a new value for one row doesn’t change the result for another one', () => {
  const query = gql`
    query countReactionOnObject($objectID: ID!, $objectType: UserReactionObjectType!) {
      CountReactionOnObject(objectID: $objectID, objectType: $objectType) { total }
    }
  `
  const variables = (objectID: string) => ({ objectID, objectType: 'STORY' })
  const count = (objectID: string, total: number) =>
    cache.writeQuery({
      query,
      variables: variables(objectID),
      data: { CountReactionOnObject: { __typename: 'ReactionCount', total } },
    })
  count('s1', 12)
  const first = cache.readQuery({ query, variables: variables('s1') })
  count('s2', 30)
  expect(cache.readQuery({ query, variables: variables('s1') })).toBe(first)
})

test('a query by id finds a cached video, and a missing one is fetched only once', async () => {
  // Apollo warns that the result for a missing record can't be read back completely.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const lookup = gql`query findVideoByID($id: ID!) { FindVideoByID(id: $id) { id title } }`
  const requests = fakeFetch(() => ({ body: { data: { FindVideoByID: null } } }))
  const client = apolloClient({ cache: { setItem: async () => true } })
  cache.writeFragment({
    fragment: gql`fragment AnyVideo on Video { id title }`,
    data: { __typename: 'Video', id: 'v1', title: 'Banjir' },
  })
  const context = { singleFetch: true }
  const known = await client.query({ query: lookup, variables: { id: 'v1' }, context })
  expect(known.data).toMatchObject({ FindVideoByID: { title: 'Banjir' } })
  expect(requests).toHaveLength(0)

  const seen: unknown[] = []
  const watched = client
    .watchQuery({ query: lookup, variables: { id: 'gone' }, context })
    .subscribe(({ data, loading }) => loading || seen.push(data))
  await new Promise(resolve => setTimeout(resolve, 50))
  write(undefined, 'a')
  await new Promise(resolve => setTimeout(resolve, 50))
  watched.unsubscribe()
  expect(seen.at(-1)).toEqual({ FindVideoByID: null })
  expect(requests).toHaveLength(1)
})

test('a query by slug finds a cached collection, until the server responds that there is none', () => {
  const lookup = {
    query: gql`
      query findCollectionBySlug($slug: String!) { FindCollectionBySlug(slug: $slug) { slug name } }
    `,
    variables: { slug: 'mudik' },
  }
  expect(cache.readQuery(lookup)).toBeNull()
  const data = { __typename: 'Collection', slug: 'mudik', name: 'Mudik' }
  cache.writeFragment({ fragment: gql`fragment AnyCollection on Collection { slug name }`, data })
  expect(cache.readQuery(lookup)).toEqual({ FindCollectionBySlug: data })
  cache.writeQuery({ ...lookup, data: { FindCollectionBySlug: null } })
  expect(cache.readQuery(lookup)).toEqual({ FindCollectionBySlug: null })
})

test('local fields are resolved without the content API', async () => {
  const requests = fakeFetch(({ url }) => ({
    body: { id: url.pathname, android: { version: '2.0.0', releaseNote: 'Baru' } },
  }))
  const client = apolloClient({ cache: { setItem: async () => true } })
  const { data } = await client.query({
    query: gql`
      query local {
        IsLoggedIn(userID: "") @client
        GetRetriedNewCommentLoading(storyID: "s1") @client
        GetNewCreatedParentComment(storyID: "s1") @client { id }
        GetAllAppVersion(stage: PRODUCTION) @client { id android { version } web { version } }
      }
    `,
  })
  expect(data).toMatchObject({
    IsLoggedIn: false,
    GetRetriedNewCommentLoading: false,
    GetNewCreatedParentComment: [],
    GetAllAppVersion: { android: { version: '2.0.0' }, web: null },
  })
  expect(requests.map(({ url }) => url.pathname)).toEqual([
    expect.stringMatching(/\/app-version\/production$/),
  ])
})

import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { mockClient } from '@/testing/mockClient'
import { useComposeSearchResultData } from './useComposeSearchResultData'

type Responses = Parameters<typeof mockClient>[0]

const page = (__typename: string, edges: object[], nextCursor: string | null = null) => ({
  edges: edges.map(edge => ({ __typename, ...edge })),
  cursorInfo: { __typename: 'CursorInfo', hasMore: Boolean(nextCursor), nextCursor },
})
const hits = (type: string, ...ids: string[]) =>
  ids.map(id => ({ __typename: 'Content', object: { __typename: type, id } }))

function search(responses: Responses) {
  const { client, sent } = mockClient({
    searchAllContents: { SearchAllContents: page('Content', []) },
    searchAllTopicsV2: { SearchAllTopicsV2: page('Topic', []) },
    searchAllCollectionsV2: { SearchAllCollectionsV2: page('Collection', []) },
    searchAllPublishersV2: { SearchAllPublishersV2: page('Publisher', []) },
    searchAllUsersV2: { SearchAllUsersV2: page('User', []) },
    ...responses,
  })
  const { result } = renderHook(() => useComposeSearchResultData('kopi'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  /** Each row as its type, the number of its section and its content. */
  const rows = () =>
    result.current.data.map(({ type, value, position }) => {
      const shown = Array.isArray(value) ? value.length : Object(value)
      return `${type} ${position?.cardPosition} ${shown.id ?? shown.type ?? shown}`
    })
  return { result, rows, sent }
}

test('stories are fetched page by page, and later pages are larger than the first', async () => {
  const { result, rows, sent } = search({
    searchAllContents: ({ cursor, filter }) => ({
      SearchAllContents:
        (filter as { type: string }).type === 'VIDEO_STORY'
          ? page('Content', [])
          : cursor === '1'
            ? page('Content', [...hits('Story', 's1'), ...hits('QuickStory', 'q1')], '2')
            : page('Content', hits('Story', 's2')),
    }),
  })
  expect(rows()).toEqual(['story 1 placeholder', 'story 1 placeholder', 'story 1 placeholder'])
  const heading = 'heading 1 Baca artikel yang ditemukan'
  await waitFor(() => expect(rows()).toEqual([heading, 'story 1 s1', 'loadmore 1 more']))

  sent.length = 0
  const end = result.current.data.at(-1)
  if (end?.type !== 'loadmore') throw new Error('The button is missing')
  act(() => end.value.onClick())
  await waitFor(() =>
    expect(rows()).toEqual([heading, 'story 1 s1', 'story 1 s2', 'loadmore 1 finished']),
  )
  expect(sent.map(({ variables }) => variables)).toMatchObject([{ cursor: '2', size: 5 }])
})

test('a query that fails or finds nothing has no rows', async () => {
  const { rows } = search({
    searchAllContents: new Error('down'),
    searchAllTopicsV2: { SearchAllTopicsV2: page('Topic', [{ id: 't1' }, { id: 't2' }]) },
    searchAllPublishersV2: new Error('down'),
    searchAllUsersV2: { SearchAllUsersV2: page('User', [{ id: 'u1' }]) },
  })
  await waitFor(() =>
    expect(rows()).toEqual([
      'topics-compartment 1 2',
      'heading 2 Lihat pengguna yang ditemukan',
      'user 2 u1',
      'loadmore 2 finished',
    ]),
  )
})

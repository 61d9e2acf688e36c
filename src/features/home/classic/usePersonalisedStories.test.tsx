import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { mockClient } from '@/testing/mockClient'
import { usePersonalisedStories } from './usePersonalisedStories'

jest.mock('@/features/feed/getCurrentUserLikeObjects')

const pageAt = (cursor: unknown) => ({
  GetPersonalisationFeed: {
    edges: [{ __typename: 'Story', id: `halaman-${cursor}` }],
    cursorInfo: { nextCursor: String(Number(cursor) + 1) },
  },
})

test('a reload discards the next page that was requested before it', async () => {
  const { client } = mockClient({ getPersonalisationFeed: ({ cursor }) => pageAt(cursor) })
  const onReloaded = jest.fn()
  const { result } = renderHook(() => usePersonalisedStories('alias', onReloaded), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  const shown = () => result.current.stories.map(({ id }) => id)
  await waitFor(() => expect(shown()).toEqual(['halaman-1']))
  act(() => result.current.fetchMore?.())
  await waitFor(() => expect(shown()).toEqual(['halaman-1', 'halaman-2']))

  let respond = () => {}
  const late = new Promise(resolve => {
    respond = () => resolve({ data: pageAt(3) })
  })
  jest.spyOn(client, 'query').mockReturnValueOnce(late as never)
  act(() => result.current.fetchMore?.())
  act(() => result.current.reload())
  await waitFor(() => expect(onReloaded).toHaveBeenCalled())
  await act(async () => respond())
  expect(shown()).toEqual(['halaman-1'])
})

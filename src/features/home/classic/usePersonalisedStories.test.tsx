import { ApolloLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { delay } from 'rxjs'
import { answeringClient } from '@/testing/answeringClient'
import { usePersonalisedStories } from './usePersonalisedStories'

jest.mock('@/features/feed/getCurrentUserLikeObjects')

const pageAt = (cursor: unknown) => ({
  GetPersonalisationFeed: {
    edges: [{ __typename: 'Story', id: `halaman-${cursor}` }],
    cursorInfo: { nextCursor: String(Number(cursor) + 1) },
  },
})

test('a page that a reload has overtaken leaves no gap in the new feed', async () => {
  const { client } = answeringClient({ getPersonalisationFeed: ({ cursor }) => pageAt(cursor) })
  // A reload has to last for a drawing.
  client.setLink(
    new ApolloLink((request, forward) => forward(request).pipe(delay(20))).concat(client.link),
  )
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

  let answer = () => {}
  const late = new Promise(resolve => {
    answer = () => resolve({ data: pageAt(3) })
  })
  jest.spyOn(client, 'query').mockReturnValueOnce(late as never)
  act(() => result.current.fetchMore?.())
  act(() => result.current.reload())
  await waitFor(() => expect(onReloaded).toHaveBeenCalled())
  await act(async () => answer())
  expect(shown()).toEqual(['halaman-1'])
})

import { ApolloClient, ApolloLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, render, waitFor } from '@testing-library/react-native'
import type { DocumentNode } from 'graphql'
import { Observable } from 'rxjs'
import { cache } from '@/core/data/client/cache'
import { completeRecord } from '@/testing/completeRecord'
import { ContentListView } from './ContentListView'
import { draftList } from './contentLists'

let mockShown: { elements: string[]; onFetchMore?: () => void }
let mockReturn: () => void
jest.mock('@/features/feed/FeedListView', () => ({
  FeedListView(props: typeof mockShown) {
    mockShown = props
  },
}))
jest.mock('@/navigation/useOnPageReturn', () => ({
  useOnPageReturn(onReturn: () => void) {
    mockReturn = onReturn
  },
}))

test('no page is missing if the writer returns to the list while its third page is loading', async () => {
  const respond: Record<string, () => void> = {}
  const link = new ApolloLink(
    ({ query, variables: { cursor } }) =>
      new Observable(caller => {
        respond[cursor] = () => {
          const cursorInfo = { hasMore: true, nextCursor: String(Number(cursor) + 1) }
          const edges = [{ __typename: 'Draft', id: `draft ${cursor}` }]
          const data = { [draftList.field]: { edges, cursorInfo } }
          caller.next({ data: completeRecord(query as DocumentNode, data) })
          caller.complete()
        }
      }),
  )
  const client = new ApolloClient({ cache, link, devtools: { enabled: false } })
  render(
    <ApolloProvider client={client}>
      <ContentListView
        list={draftList}
        tab="my-draft"
        renderCard={({ id }) => id as never}
        onRefreshTab={() => {}}
      />
    </ApolloProvider>,
  )
  const receive = async (cursor: string, ...shown: string[]) => {
    await act(async () => respond[cursor]())
    await waitFor(() => expect(mockShown.elements).toEqual(shown))
  }
  const fetchMore = () => act(async () => void mockShown.onFetchMore?.())
  await receive('1', 'draft 1')
  await fetchMore()
  await receive('2', 'draft 1', 'draft 2')
  await fetchMore()
  await act(async () => mockReturn())
  await receive('1', 'draft 1')
  await receive('3', 'draft 1')
  await fetchMore()
  await receive('2', 'draft 1', 'draft 2')
})

import { act, render, waitFor } from '@testing-library/react-native'
import { slowPages } from '@/testing/slowPages'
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
  const { respond, wrapper } = slowPages(draftList.field, 'Draft')
  render(
    <ContentListView
      list={draftList}
      tab="my-draft"
      renderCard={({ id }) => id as never}
      onRefreshTab={() => {}}
    />,
    { wrapper },
  )
  const receive = async (cursor: string, ...shown: string[]) => {
    await respond(cursor)
    await waitFor(() => expect(mockShown.elements).toEqual(shown))
  }
  const fetchMore = () => act(async () => void mockShown.onFetchMore?.())
  await receive('1', '1')
  await fetchMore()
  await receive('2', '1', '2')
  await fetchMore()
  await act(async () => mockReturn())
  await receive('1', '1')
  await receive('3', '1')
  await fetchMore()
  await receive('2', '1', '2')
})

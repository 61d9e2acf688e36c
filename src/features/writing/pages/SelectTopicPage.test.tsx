import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import { createEditorStore } from '../editor/stores/createEditorStore'
import { StoryEditorContext } from '../editor/stores/StoryEditorContext'
import SelectTopicPage from './SelectTopicPage'

const mockChoose = jest.fn()
jest.mock('../publish/useDraftSetting', () => ({ useDraftSetting: () => [[], mockChoose, false] }))

test('a retry fetches the page that failed, or searches for the text typed since', async () => {
  const failing = new Set(['kabar 2', 'kereta 1', 'hujan 1'])
  const { client, sent } = mockClient({
    SearchAllTopicsCMS({ query, cursor }) {
      const name = `${query} ${cursor}`
      if (failing.delete(name)) return new Error('down')
      const cursorInfo = { hasMore: true, nextCursor: String(Number(cursor) + 1) }
      return { SearchAllTopicsCMS: { edges: [{ id: name, name }], cursorInfo } }
    },
  })
  render(
    <ApolloProvider client={client}>
      <SelectTopicPage />
    </ApolloProvider>,
  )
  const field = screen.getByPlaceholderText('Search topic')
  // In one `act`, like on a busy phone, which renders the last letter only after the keyboard's key.
  const search = (text: string) =>
    act(() => {
      fireEvent.changeText(field, text)
      fireEvent(field, 'submitEditing', { nativeEvent: { text } })
    })
  const findRetry = () => screen.findByText('Coba muat ulang')
  const topics = () => screen.getAllByText(/ \d$/).map(({ props }) => props.children)

  search('kabar')
  fireEvent(await screen.findByText('kabar 1'), 'endReached')
  fireEvent.press(await findRetry())
  await screen.findByText('kabar 2')
  expect(topics()).toEqual(['kabar 1', 'kabar 2'])

  search('kereta ')
  fireEvent.press(await findRetry())
  await screen.findByText('kereta 1')
  expect(topics()).toEqual(['kereta 1'])

  search('hujan')
  const button = await findRetry()
  fireEvent.changeText(field, 'banjir')
  fireEvent.press(button)
  await screen.findByText('banjir 1')
  expect(sent.map(({ variables }) => variables)).toMatchObject([
    { query: 'kabar', cursor: '1' },
    { query: 'kabar', cursor: '2' },
    { query: 'kabar', cursor: '2' },
    { query: 'kereta', cursor: '1' },
    { query: 'kereta', cursor: '1' },
    { query: 'hujan', cursor: '1' },
    { query: 'banjir', cursor: '1' },
  ])
})

test('quick taps on two topics choose both', async () => {
  const { client } = mockClient({
    SearchAllTopicsCMS: {
      SearchAllTopicsCMS: { edges: ['kereta', 'hujan'].map(name => ({ id: name, name })) },
    },
  })
  const store = createEditorStore()
  mockChoose.mockImplementation(topics => store.dispatch({ type: 'set_topics', topics }))
  render(
    <ApolloProvider client={client}>
      <StoryEditorContext value={store}>
        <SelectTopicPage />
      </StoryEditorContext>
    </ApolloProvider>,
  )
  fireEvent(screen.getByPlaceholderText('Search topic'), 'submitEditing', {
    nativeEvent: { text: 'kabar' },
  })
  fireEvent.changeText(screen.getByPlaceholderText('Search topic'), 'kabar')
  fireEvent.press(await screen.findByText('kereta'))
  // The mocked hook never returns the first topic, like on a slow phone, which hasn't rendered it yet.
  fireEvent.press(screen.getByText('hujan'))
  expect(store.getState().draftData.topics).toMatchObject([{ id: 'kereta' }, { id: 'hujan' }])
})

import { ApolloProvider } from '@apollo/client/react'
import { NavigationContext } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import { SnapThumbnailView } from './SnapThumbnailView'

const content = { id: 'a', type: 'story', createdAt: '' }
const item = {
  id: '1',
  imageURL: '',
  title: 'Hari Ini',
  newestContent: content,
  oldestContent: content,
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['opens if the reader has waited', true, 1],
  ['doesn’t open if the reader is on another screen', false, 0],
])('a snap that loads slowly %s', async (_name, isFocused, opened) => {
  const navigation = { navigate: jest.fn(), isFocused: () => isFocused }
  const onFinishedLoading = jest.fn()
  const { client } = mockClient({ findAllSnapItemsBySnapID: { FindAllSnapItemsBySnapID: [] } })
  render(
    <NavigationContext value={navigation as never}>
      <ApolloProvider client={client}>
        <SnapThumbnailView
          item={item}
          disabled={false}
          onClick={() => {}}
          {...{ onFinishedLoading }}
        />
      </ApolloProvider>
    </NavigationContext>,
  )
  fireEvent.press(screen.getByText('Hari Ini'))
  await waitFor(() => expect(onFinishedLoading).toHaveBeenCalled())
  expect(navigation.navigate).toHaveBeenCalledTimes(opened)
})

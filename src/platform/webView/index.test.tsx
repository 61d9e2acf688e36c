import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { WebView } from '.'

const mockOpened = jest.fn()
jest.mock('react-native-webview', () => ({
  WebView(props: object) {
    const { createElement, useEffect } = require('react')
    useEffect(() => void mockOpened(), [])
    return createElement('WebView', props)
  },
}))

beforeEach(() => mockOpened.mockClear())

test('a packaged page is opened anew each time that the system ends its process', async () => {
  await render(<WebView testID="page" source={{ packaged: 'editor.html' }} />)
  await fireEvent(screen.getByTestId('page'), 'renderProcessGone')
  await fireEvent(screen.getByTestId('page'), 'contentProcessDidTerminate')
  expect(mockOpened).toHaveBeenCalledTimes(3)
})

test('so is a page of the web, but not one that ends its process by itself', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0)
  await render(<WebView testID="page" source={{ uri: 'https://a.id' }} />)
  now.mockReturnValue(60_000)
  await fireEvent(screen.getByTestId('page'), 'renderProcessGone')
  expect(mockOpened).toHaveBeenCalledTimes(2)
  now.mockReturnValue(61_000)
  await fireEvent(screen.getByTestId('page'), 'renderProcessGone')
  expect(mockOpened).toHaveBeenCalledTimes(2)
  now.mockRestore()
})

test('a touched link for another app opens there and leaves the page as it is', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  await render(<WebView testID="page" source={{ uri: 'https://a.id' }} />)
  const mayLoad = (url: string) =>
    screen.getByTestId('page').props.onShouldStartLoadWithRequest({ url })
  expect(mayLoad('https://b.id')).toBe(true)
  expect(mayLoad('market://ad')).toBe(false)
  await fireEvent(screen.getByTestId('page'), 'touchStart')
  expect(mayLoad('tel:+6221555')).toBe(false)
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000)
  expect(mayLoad('market://ad')).toBe(false)
  later.mockRestore()
  expect(openURL.mock.calls).toEqual([['tel:+6221555']])
})

test.each([
  ['https://a.id\\@b.id/x', 'https://a.id/@b.id/x'],
  ['https://a.id\t.b.id', 'https://a.id.b.id/'],
  ['no address', 'no address'],
])('%j is loaded as %j, whatever the system would read in it', async (uri, loaded) => {
  await render(<WebView testID="page" source={{ uri }} />)
  expect(screen.getByTestId('page').props.source.uri).toBe(loaded)
})

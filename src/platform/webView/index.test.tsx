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

test('a packaged page is opened anew each time that the system ends its process', async () => {
  await render(<WebView testID="page" source={{ packaged: 'editor.html' }} />)
  await fireEvent(screen.getByTestId('page'), 'renderProcessGone')
  await fireEvent(screen.getByTestId('page'), 'contentProcessDidTerminate')
  expect(mockOpened).toHaveBeenCalledTimes(3)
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
  expect(openURL.mock.calls).toEqual([['tel:+6221555']])
})

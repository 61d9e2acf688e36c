import { fireEvent, render, screen } from '@testing-library/react-native'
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

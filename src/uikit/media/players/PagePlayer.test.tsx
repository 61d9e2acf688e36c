/*
 * Checks that a press on the play button of a failed page mounts a new web view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { PagePlayer } from './PagePlayer'

const mockLoaded = jest.fn()
jest.mock('react-native-webview', () => ({
  WebView({ renderError }: { renderError: () => object }) {
    // Runs once per mount, so the calls count the web views that were mounted. A mere re-render
    // would not add one.
    require('react').useEffect(() => void mockLoaded(), [])
    return renderError()
  },
}))

test('a player that can’t be loaded shows a play button, which loads it again', () => {
  render(<PagePlayer url="https://youtu.be/x" page="https://www.youtube.com/embed/x" />)
  fireEvent.press(screen.getByLabelText('Putar'))
  expect(mockLoaded).toHaveBeenCalledTimes(2)
})

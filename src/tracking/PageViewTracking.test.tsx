import { render } from '@testing-library/react-native'
import { TrackingRoot } from './layer'
import { PageViewTracking } from './PageViewTracking'

test('sends a page view for every page, with the current context', () => {
  const send = jest.fn()
  const view = (page: string, status: string) => (
    <TrackingRoot send={send}>
      <PageViewTracking page={page} context={{ status }} />
    </TrackingRoot>
  )
  const { rerender } = render(view('a', 'first'))
  rerender(view('a', 'second'))
  rerender(view('b', 'third'))
  expect(send.mock.calls.flat()).toEqual([
    { page: 'a', context: { status: 'first' } },
    { page: 'b', context: { status: 'third' } },
  ])
})

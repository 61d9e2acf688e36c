import { act, renderHook } from '@testing-library/react-native'
import { useSlidePlayback } from './useSlidePlayback'

jest.mock('@/platform/network/useReconnection', () => ({ useReconnection() {} }))

const error = { message: 'ERROR_CODE_DECODING_RESOURCES_RECLAIMED', isUnauthorized: false }

test.each([
  ['while the reader is in another app', true],
  ['when the reader returns', false],
])('a video whose decoder Android has taken gets a new player: it fails %s', (_, isAway) => {
  const video = { path: 'a.mp4', isCurrent: true, onAction() {} }
  const { result, rerender } = renderHook(useSlidePlayback, {
    initialProps: { ...video, isScreenVisible: true },
  })
  const fail = () => act(() => result.current.videoProps.onError?.(error))
  const { attempt } = result.current

  rerender({ ...video, isScreenVisible: false })
  if (isAway) fail()
  expect(result.current.attempt).toBe(attempt)
  rerender({ ...video, isScreenVisible: true })
  if (!isAway) fail()
  expect(result.current).toMatchObject({ hasFailed: false, attempt: attempt + 1 })

  // The video itself is broken.
  fail()
  expect(result.current).toMatchObject({ hasFailed: true, attempt: attempt + 1 })
})

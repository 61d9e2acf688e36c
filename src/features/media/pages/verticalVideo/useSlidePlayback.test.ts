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

test('a video that has stalled has no play button while it plays again after two swipes', () => {
  const video = { path: 'a.m3u8', isScreenVisible: true, onAction() {} }
  const { result, rerender } = renderHook(useSlidePlayback, {
    initialProps: { ...video, isCurrent: true },
  })
  const emit = (isPlaying: boolean, isSeeking: boolean, isBuffering: boolean) =>
    act(() => {
      result.current.videoProps.onPlaybackStateChanged?.({ isPlaying, isSeeking })
      result.current.videoProps.onBuffer?.(isBuffering)
    })
  emit(true, false, false)
  emit(false, false, true)
  rerender({ ...video, isCurrent: false })
  rerender({ ...video, isCurrent: true })
  // The first swipe has moved the video to its start, which has loaded only now.
  emit(true, true, false)
  expect(result.current.isStopped).toBe(false)
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { ActivityIndicator } from 'react-native'
import type { VideoHandle } from '@/platform/video'
import { mockPlayer } from '@/testing/mockVideo'
import { InternalVideo } from './InternalVideo'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('react-native-video', () => jest.requireActual('@/testing/mockVideo'))

const { seek } = mockPlayer

const emit = (name: string, event: object = {}) =>
  act(async () => {
    fireEvent(screen.getByTestId('video'), name, event)
  })

test('a video whose URL has expired continues at its position, without reporting a pause', async () => {
  jest.useFakeTimers()
  const handlers = {
    onPlaybackChange: jest.fn(),
    onFailure: jest.fn(),
    onSeek: jest.fn(),
    refreshURL: async () => 'https://a.id/new.m3u8',
  }
  const player = createRef<VideoHandle>()
  const videoWith = (uri: string) => (
    <InternalVideo testID="video" player={player} uri={uri} {...handlers} />
  )
  render(videoWith('https://a.id/old.m3u8'))
  await emit('playbackStateChanged', { isPlaying: true })
  await emit('progress', { currentTime: 42 })

  // Android reports a pause right after the error.
  await emit('error', { error: { errorStackTrace: 'Response code: 403' } })
  await emit('playbackStateChanged', { isPlaying: false })
  await act(async () => jest.advanceTimersByTime(1000))
  screen.rerender(videoWith('https://a.id/new.m3u8'))
  await emit('readyForDisplay')
  await emit('readyForDisplay')
  await emit('seek', { seekTime: 42 })
  await emit('playbackStateChanged', { isPlaying: true })

  expect(seek.mock.calls).toEqual([[42]])
  expect(handlers.onPlaybackChange.mock.calls).toEqual([['PLAYING']])
  expect(handlers.onSeek).not.toHaveBeenCalled()
  expect(handlers.onFailure).not.toHaveBeenCalled()
})

test('after a lost connection the next player continues at the position, unless it fails there again or another video has played', async () => {
  jest.useRealTimers()
  seek.mockClear()
  const onFailure = jest.fn()
  const openPlayer = (uri = 'https://a.id/v.m3u8') => {
    const props = { onFailure, onPlaybackChange() {}, refreshURL: async () => undefined }
    render(<InternalVideo testID="video" player={createRef()} uri={uri} {...props} />)
  }
  const fail = async () => {
    await emit('error', { error: { errorString: 'ERROR_CODE_IO_NETWORK_CONNECTION_FAILED' } })
    screen.unmount()
  }
  openPlayer()
  await emit('readyForDisplay')
  await emit('progress', { currentTime: 42 })
  await fail()

  // Still offline.
  openPlayer()
  await fail()
  expect(seek).not.toHaveBeenCalled()

  openPlayer()
  await emit('readyForDisplay')
  expect(seek.mock.calls).toEqual([[42]])
  await emit('progress', { currentTime: 42.5 })
  await fail()
  expect(onFailure).toHaveBeenCalledTimes(3)

  openPlayer()
  await emit('readyForDisplay')
  expect(seek).toHaveBeenCalledTimes(1)
  await emit('progress', { currentTime: 30 })
  await fail()

  openPlayer('https://a.id/other.m3u8')
  await emit('readyForDisplay')
  screen.unmount()
  openPlayer()
  await emit('readyForDisplay')
  expect(seek).toHaveBeenCalledTimes(1)
})

test('a live stream that has fallen too far behind continues at its newest part', async () => {
  jest.useFakeTimers()
  seek.mockClear()
  const handlers = { onPlaybackChange: jest.fn(), onFailure: jest.fn(), onSeek: jest.fn() }
  const props = { ...handlers, refreshURL: async () => undefined }
  render(
    <InternalVideo testID="video" player={createRef()} uri="https://a.id/live.m3u8" {...props} />,
  )
  await emit('playbackStateChanged', { isPlaying: true })
  await emit('progress', { currentTime: 25 })

  // Android's player seeks after the error.
  await emit('error', {
    error: { errorString: 'ExoPlaybackException: ERROR_CODE_BEHIND_LIVE_WINDOW' },
  })
  await emit('playbackStateChanged', { isPlaying: false })
  await emit('buffer', { isBuffering: true })
  await act(async () => jest.advanceTimersByTime(1000))
  await emit('seek', { seekTime: 30 })
  await emit('playbackStateChanged', { isPlaying: true })
  await emit('readyForDisplay')

  expect(handlers.onFailure).not.toHaveBeenCalled()
  expect(handlers.onPlaybackChange.mock.calls).toEqual([['PLAYING']])
  expect(handlers.onSeek).not.toHaveBeenCalled()
  expect(seek).not.toHaveBeenCalled()
})

test('an activity indicator is shown until the first frame and while buffering, but not over a paused video', async () => {
  const handlers = { onFailure() {}, onPlaybackChange() {}, refreshURL: async () => undefined }
  const player = createRef<VideoHandle>()
  const renderVideo = (paused: boolean) => (
    <InternalVideo
      testID="video"
      player={player}
      uri="https://a.id/v"
      paused={paused}
      {...handlers}
    />
  )
  const isIndicatorShown = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null
  render(renderVideo(false))
  expect(isIndicatorShown()).toBe(true)
  await emit('readyForDisplay')
  expect(isIndicatorShown()).toBe(false)
  await emit('buffer', { isBuffering: true })
  expect(isIndicatorShown()).toBe(true)
  screen.rerender(renderVideo(true))
  expect(isIndicatorShown()).toBe(false)
})

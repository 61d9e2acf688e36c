import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Component, createRef } from 'react'
import { View } from 'react-native'
import type { VideoHandle } from '@/platform/video'
import { OwnVideo } from './OwnVideo'

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }))
jest.mock('react-native-video', () => ({
  __esModule: true,
  get default() {
    return MockVideo
  },
}))

const seek = jest.fn()
class MockVideo extends Component {
  seek = seek
  render = () => <View {...this.props} />
}

const tell = (name: string, event: object = {}) =>
  act(async () => {
    fireEvent(screen.getByTestId('video'), name, event)
  })

test('a video whose address has run out goes on from where it was, without a pause', async () => {
  jest.useFakeTimers()
  const handlers = {
    onPlaybackChange: jest.fn(),
    onFailure: jest.fn(),
    onSeek: jest.fn(),
    renew: async () => 'https://a.id/new.m3u8',
  }
  const player = createRef<VideoHandle>()
  const draw = (uri: string) => <OwnVideo testID="video" player={player} uri={uri} {...handlers} />
  render(draw('https://a.id/old.m3u8'))
  await tell('playbackStateChanged', { isPlaying: true })
  await tell('progress', { currentTime: 42 })

  // In the order of Android's player.
  await tell('error', { error: { errorStackTrace: 'Response code: 403' } })
  await tell('playbackStateChanged', { isPlaying: false })
  await act(async () => jest.advanceTimersByTime(1000))
  screen.rerender(draw('https://a.id/new.m3u8'))
  await tell('readyForDisplay')
  await tell('readyForDisplay')
  await tell('seek', { seekTime: 42 })
  await tell('playbackStateChanged', { isPlaying: true })

  expect(seek.mock.calls).toEqual([[42]])
  expect(handlers.onPlaybackChange.mock.calls).toEqual([['PLAYING']])
  expect(handlers.onSeek).not.toHaveBeenCalled()
  expect(handlers.onFailure).not.toHaveBeenCalled()
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Component } from 'react'
import { View } from 'react-native'
import type { Video } from '@/core/data/types'
import { ImaVideoPlayer } from './ImaVideoPlayer'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('react-native-video', () => ({
  __esModule: true,
  get default() {
    return MockVideo
  },
}))

const resume = jest.fn()
class MockVideo extends Component {
  pause() {}
  resume = resume
  render = () => <View {...this.props} testID="video" />
}

test('a live stream that was paused by the disconnected headphones can be started again', async () => {
  jest.useFakeTimers()
  const video = { url: 'https://a.id/live.m3u8', stream: { id: '1' }, orientation: 'LANDSCAPE' }
  const props = { refreshURL: async () => undefined, handler() {} }
  render(<ImaVideoPlayer video={video as Video} {...props} />)
  const setPlaying = (isPlaying: boolean) =>
    act(async () => {
      fireEvent(screen.getByTestId('video'), 'playbackStateChanged', { isPlaying })
      jest.advanceTimersByTime(1000)
    })
  await act(async () => fireEvent.press(screen.getByLabelText('Putar')))
  await setPlaying(true)
  expect(screen.queryByLabelText('Putar')).toBeNull()
  await setPlaying(false)
  fireEvent.press(screen.getByLabelText('Putar'))
  expect(resume).toHaveBeenCalledTimes(1)
  await setPlaying(true)
  expect(screen.queryByLabelText('Putar')).toBeNull()
})

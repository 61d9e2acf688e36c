import { fireEvent, render, screen } from '@testing-library/react-native'
import { Component } from 'react'
import { View } from 'react-native'
import { InternalVideoPlayer } from './InternalVideoPlayer'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('@/features/media/video/useVideo', () => ({
  useVideo: () => ({ video: { url: 'https://a.id/v.m3u8' } }),
}))
jest.mock('react-native-video', () => ({
  __esModule: true,
  get default() {
    return MockVideo
  },
}))

const calls: string[] = []
class MockVideo extends Component {
  pause = () => calls.push('pause')
  resume = () => calls.push('resume')
  render = () => <View {...this.props} />
}

test('a video that the reader pauses while it is still loading can be started again', () => {
  render(<InternalVideoPlayer videoID="1" configs={{ showCoverOnPause: true }} />)
  // While the video is loading, Android's player doesn't report any change of the playback.
  for (const button of ['Putar', 'Jeda', 'Putar']) fireEvent.press(screen.getByLabelText(button))
  expect(calls).toEqual(['pause', 'resume'])
})

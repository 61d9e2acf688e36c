import { fireEvent, render, screen } from '@testing-library/react-native'
import { mockPlayer } from '@/testing/mockVideo'
import { InternalVideoPlayer } from './InternalVideoPlayer'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('@/features/media/video/useVideo', () => ({
  useVideo: () => ({ video: { url: 'https://a.id/v.m3u8' } }),
}))
jest.mock('react-native-video', () => jest.requireActual('@/testing/mockVideo'))

const calls: string[] = []
mockPlayer.pause.mockImplementation(() => calls.push('pause'))
mockPlayer.resume.mockImplementation(() => calls.push('resume'))

test('a video that the reader pauses while it is still loading can be started again', () => {
  render(<InternalVideoPlayer videoID="1" configs={{ showCoverOnPause: true }} />)
  // While the video is loading, Android's player doesn't report any change of the playback.
  for (const button of ['Putar', 'Jeda', 'Putar']) fireEvent.press(screen.getByLabelText(button))
  expect(calls).toEqual(['pause', 'resume'])
})

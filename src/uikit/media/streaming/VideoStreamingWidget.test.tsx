/*
 * The tests render the widget through one helper and drive it by accessibility label and test id.
 * Between them they follow a video from the first tap to a new address, a failed load and a second
 * start, and then check what takes the video's place.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { VideoStreamingWidget, type VideoStreamingWidgetProps } from './VideoStreamingWidget'

const play = jest.fn()
const widget = (props: Partial<VideoStreamingWidgetProps>) => (
  <VideoStreamingWidget videoURL="" onPlay={play} {...props} />
)

test('a new video plays at once if the previous one was started', () => {
  render(widget({ videoURL: 'https://youtu.be/lrvContoh01' }))
  fireEvent.press(screen.getByLabelText('play-video'))
  expect(play).toHaveBeenCalledTimes(1)
  // Looked up again on each call, because the rerender changes the address that the element holds.
  const page = () => screen.getByTestId('video-page').props.source.uri
  expect(page()).toContain('/embed/lrvContoh01?')
  screen.rerender(widget({ videoURL: 'https://siaran.example/langsung' }))
  // This address isn't on YouTube, so it is loaded unchanged, and without a second tap.
  expect(page()).toBe('https://siaran.example/langsung')
})

test('a video that can’t be loaded can be started again', async () => {
  render(widget({ videoURL: 'https://siaran.example/langsung' }))
  fireEvent.press(screen.getByLabelText('play-video'))
  const failure = { nativeEvent: { description: 'net::ERR_INTERNET_DISCONNECTED' } }
  await fireEvent(screen.getByTestId('video-page'), 'error', failure)
  // The lookup throws unless the failure has brought the play button back.
  fireEvent.press(screen.getByLabelText('play-video'))
  expect(screen.getByTestId('video-page')).toBeTruthy()
})

test('a given player replaces the video, and without any video there is a notice', () => {
  render(widget({ player: <Text>Pemutar</Text> }))
  expect(screen.getByText('Pemutar')).toBeTruthy()
  expect(screen.queryByText('Video Tidak Tersedia')).toBeNull()
  screen.rerender(widget({}))
  expect(screen.getByText('Video Tidak Tersedia')).toBeTruthy()
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { Video } from '@/core/data/types'
import { mockPlayer } from '@/testing/mockVideo'
import { AudioPlayerContext, createAudioContextValue } from '../audio/AudioPlayerContext'
import { AudioSession, type AudioSessionOptions, idleAudioState } from '../audio/AudioSession'
import { ImaVideoPlayer } from './ImaVideoPlayer'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('react-native-video', () => jest.requireActual('@/testing/mockVideo'))

const { resume } = mockPlayer

const video = { url: 'https://a.id/live.m3u8', stream: { id: '1' }, orientation: 'LANDSCAPE' }
const props = { video: video as Video, refreshURL: async () => undefined, handler() {} }
const pressPlay = () => act(async () => fireEvent.press(screen.getByLabelText('Putar')))

beforeEach(() => resume.mockClear())

test('a live stream that was paused by the disconnected headphones can be started again', async () => {
  jest.useFakeTimers()
  render(<ImaVideoPlayer {...props} />)
  const setPlaying = (isPlaying: boolean) =>
    act(async () => {
      fireEvent(screen.getByTestId('video'), 'playbackStateChanged', { isPlaying })
      jest.advanceTimersByTime(1000)
    })
  await pressPlay()
  await setPlaying(true)
  expect(screen.queryByLabelText('Putar')).toBeNull()
  await setPlaying(false)
  await pressPlay()
  expect(resume).toHaveBeenCalledTimes(1)
  await setPlaying(true)
  expect(screen.queryByLabelText('Putar')).toBeNull()
})

test('a live stream that was still loading when another one started can be started again', async () => {
  const session = new AudioSession({} as AudioSessionOptions)
  render(
    <AudioPlayerContext value={createAudioContextValue(idleAudioState, session)}>
      <ImaVideoPlayer {...props} />
      <ImaVideoPlayer {...props} />
    </AudioPlayerContext>,
  )
  await act(async () => fireEvent.press(screen.getAllByLabelText('Putar')[0]))
  await pressPlay()
  await pressPlay()
  expect(resume).toHaveBeenCalledTimes(1)
})

import { audioPlayer } from '.'

const mockPlayer = {
  currentTime: 0,
  duration: 1800,
  playing: false,
  currentStatus: {},
  addListener: jest.fn(),
  pause() {},
  play: jest.fn(),
  replace: jest.fn(() => {
    mockPlayer.currentTime = 0
  }),
  seekTo: jest.fn(async (seconds: number) => {
    mockPlayer.currentTime = seconds
  }),
  setActiveForLockScreen() {},
}
jest.mock('expo-audio', () => ({
  createAudioPlayer: () => mockPlayer,
  setAudioModeAsync: async () => {},
}))

const load = () =>
  audioPlayer.setItem({ id: '1', audioURL: 'lagu.mp3', title: 'Lagu', imageURL: '' } as never)
const sendStatus = (status: object) => mockPlayer.addListener.mock.calls[0][1](status)

test('after an error the audio continues at the same position', () => {
  load()
  audioPlayer.play()
  mockPlayer.currentTime = 720
  sendStatus({ currentTime: 720, playing: false, error: 'The connection was lost' })
  audioPlayer.play()
  expect(mockPlayer.replace).toHaveBeenCalledTimes(2)
  expect(mockPlayer.currentTime).toBe(720)
})

test.each([
  ['after a seek', { playing: true, isBuffering: true }, true, 1],
  ['after the play button on the lock screen', { playing: false }, true, 1],
  ['but not if it was paused in the meantime', { playing: false }, false, 0],
])('the player requests the audio focus again %s', (_, before, isStillPlaying, requests) => {
  load()
  sendStatus({ playing: true })
  sendStatus(before)
  mockPlayer.play.mockClear()
  mockPlayer.playing = isStillPlaying
  sendStatus({ playing: true })
  sendStatus({ playing: true })
  expect(mockPlayer.play).toHaveBeenCalledTimes(requests)
})

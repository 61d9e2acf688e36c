import { audioPlayer } from '.'

const mockPlayer = {
  currentTime: 0,
  duration: 1800,
  playing: false,
  isBuffering: false,
  currentStatus: {},
  addListener: jest.fn(),
  pause: jest.fn(),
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

test('a story that the headphones have started again after an error can be paused', () => {
  load()
  sendStatus({ playing: false, error: 'The connection was lost' })
  sendStatus({ playing: true })
  mockPlayer.play.mockClear()
  audioPlayer.toggle()
  expect(mockPlayer.play).not.toHaveBeenCalled()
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

test('a story that a listener pauses at once takes no audio focus from a video', () => {
  load()
  sendStatus({ playing: false })
  mockPlayer.play.mockClear()
  mockPlayer.playing = true
  const stop = audioPlayer.onEvent(({ name }) => {
    if (name === 'isPlaying') mockPlayer.playing = false
  })
  sendStatus({ playing: true })
  stop()
  expect(mockPlayer.play).not.toHaveBeenCalled()
})

test('a story that stopped to load can be paused', () => {
  load()
  const loading = { playing: true, isBuffering: true }
  sendStatus({ playing: true })
  sendStatus(loading)
  // Android's player goes on to report that it plays, until it has loaded.
  Object.assign(mockPlayer, { playing: false, isBuffering: true, currentStatus: loading })
  mockPlayer.pause.mockClear()
  const listener = jest.fn()
  audioPlayer.onEvent(listener)
  audioPlayer.toggle()
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1)
  expect(listener).toHaveBeenCalledWith({ name: 'isPlaying', isPlaying: false })
  audioPlayer.toggle()
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1)
})

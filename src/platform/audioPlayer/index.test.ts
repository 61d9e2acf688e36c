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

test('after an error the audio continues at the same position', () => {
  audioPlayer.setItem({ id: '1', audioURL: 'lagu.mp3', title: 'Lagu', imageURL: '' } as never)
  audioPlayer.play()
  mockPlayer.currentTime = 720
  const [, sendStatus] = mockPlayer.addListener.mock.calls[0]
  sendStatus({ currentTime: 720, playing: false, error: 'The connection was lost' })
  audioPlayer.play()
  expect(mockPlayer.replace).toHaveBeenCalledTimes(2)
  expect(mockPlayer.currentTime).toBe(720)
})

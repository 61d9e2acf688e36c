import { appState } from '@/platform/appState'
import { type AudioEvent, audioPlayer } from '@/platform/audioPlayer'
import { AudioSession } from './AudioSession'
import type { AudioPlayerItem } from './audioPlayerItem'

jest.mock('@/platform/audioPlayer', () => ({
  audioPlayer: {
    setItem: jest.fn(),
    play: jest.fn(),
    pause: jest.fn(),
    sync: jest.fn(),
    onEvent: jest.fn(() => () => {}),
  },
}))

const player = jest.mocked(audioPlayer)
const item = (id: string): AudioPlayerItem => ({
  ...{ id, title: id, author: 'lorvanta', topicId: '' },
  ...{ imageURL: '', audioURL: `${id}.wav`, duration: 60 },
})

function start() {
  const lookups = new Map<string, (next: string) => void>()
  const around = {
    toCover: (url: string) => url,
    findNeighbours: (id: string) =>
      new Promise<{ prevAudioItem: null; nextAudioItem: AudioPlayerItem }>(resolve =>
        lookups.set(id, next => resolve({ prevAudioItem: null, nextAudioItem: item(next) })),
      ),
    onMoved: jest.fn(),
    onFailed: jest.fn(),
    trackEvent: jest.fn(),
  }
  const tell = (event: AudioEvent) => player.onEvent.mock.calls[0][0](event)
  return {
    session: new AudioSession(around),
    around,
    tell,
    answer: async (id: string, next: string) => lookups.get(id)?.(next),
    playToTheEnd() {
      tell({ name: 'isStarted', isStarted: true })
      tell({ name: 'isFinished', isFinished: true })
    },
  }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(appState, 'current').mockReturnValue('active')
})
afterEach(() => jest.useRealTimers())

test('of two quick loads only the second plays, and the first one’s late neighbours are dropped', async () => {
  const { session, answer } = start()
  session.setAudioItem(item('a'))
  session.setAudioItem(item('b'))
  await answer('b', 'after b')
  await answer('a', 'after a')
  jest.advanceTimersByTime(500)
  expect(player.setItem).toHaveBeenCalledTimes(2)
  expect(player.play).toHaveBeenCalledTimes(1)
  expect(session.getState()).toMatchObject({
    audioItem: { id: 'b' },
    nextAudioItem: { id: 'after b' },
  })
})

test('a next story that arrives after the end still starts, once', async () => {
  const { session, around, answer, playToTheEnd } = start()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  playToTheEnd()
  await answer('a', 'b')
  session.showMiniPlayer(true)
  jest.advanceTimersByTime(700)
  expect(session.getState().audioItem?.id).toBe('b')
  expect(around.onMoved.mock.calls).toEqual([['a', 'b']])
  expect(around.trackEvent.mock.calls).toMatchObject([
    [{ name: 'auto_play_audio', card: 'mini_payer', context: { source: 'b', audio_time: 0 } }],
  ])
})

test('in the background story follows story without any timer', async () => {
  const { session, around, answer, playToTheEnd } = start()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  jest.mocked(appState.current).mockReturnValue('background')
  await answer('a', 'b')
  playToTheEnd()
  await answer('b', 'c')
  playToTheEnd()
  expect(session.getState().audioItem?.id).toBe('c')
  expect(player.play).toHaveBeenCalledTimes(3)
  expect(around.onMoved).not.toHaveBeenCalled()
})

test.each([
  ['closing', 'closeMiniPlayer', null],
  ['hiding', 'hideMiniPlayer', 'a'],
] as const)('%s the mini player decides whether the story stays loaded', (_, leave, held) => {
  const { session } = start()
  session.setAudioItem(item('a'))
  session.showMiniPlayer(true)
  session[leave]()
  session.onMiniPlayerHidden()
  expect(session.getState().heldID).toBe(held)
})

test('an interruption holds back a story that was about to start, and resumes only what played', () => {
  const { session, tell } = start()
  session.setAudioItem(item('a'))
  const resume = session.interruptAudio()
  jest.advanceTimersByTime(500)
  expect(player.play).not.toHaveBeenCalled()
  resume()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)

  tell({ name: 'isPlaying', isPlaying: false })
  session.interruptAudio()()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)
})

test('a video that stops as its reader leaves the app doesn’t let the story sound there', () => {
  const { session, tell } = start()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  tell({ name: 'isPlaying', isPlaying: true })
  const leave = session.interruptAudio(jest.fn())
  tell({ name: 'isPlaying', isPlaying: false })
  jest.mocked(appState.current).mockReturnValue('inactive')
  leave()
  jest.mocked(appState.current).mockReturnValue('active')
  const endAfterReturn = session.interruptAudio(jest.fn())
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)
  endAfterReturn()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(2)
})

test('what the reader starts last is heard, and an interrupted story goes on after the last video', () => {
  const { session, tell } = start()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  tell({ name: 'isPlaying', isPlaying: true })

  const [stopFirst, stopSecond] = [jest.fn(), jest.fn()]
  const endFirst = session.interruptAudio(stopFirst)
  tell({ name: 'isPlaying', isPlaying: false })
  const endSecond = session.interruptAudio(stopSecond)
  expect(stopFirst).toHaveBeenCalledTimes(1)
  endFirst()
  endSecond()
  const endThird = session.interruptAudio(jest.fn())
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)
  endThird()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(2)

  session.interruptAudio(stopSecond)
  session.setAudioItem(item('b'))
  expect(stopSecond).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(3)
})

test('a page that keeps the story waiting does so between its videos', () => {
  const { session, tell } = start()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  tell({ name: 'isPlaying', isPlaying: true })

  // The first video is there before its page.
  const stopVideo = jest.fn()
  const endFirst = session.interruptAudio(stopVideo)
  const leavePage = session.interruptAudio()
  tell({ name: 'isPlaying', isPlaying: false })
  endFirst()
  session.interruptAudio(stopVideo)()
  jest.advanceTimersByTime(500)
  expect(stopVideo).not.toHaveBeenCalled()
  expect(player.play).toHaveBeenCalledTimes(1)

  leavePage()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(2)
})

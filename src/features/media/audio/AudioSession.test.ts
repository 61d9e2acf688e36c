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

function createSession() {
  const lookups = new Map<string, (next: string) => void>()
  const options = {
    toCover: (url: string) => url,
    findNeighbours: (id: string) =>
      new Promise<{ prevAudioItem: null; nextAudioItem: AudioPlayerItem }>(resolve =>
        lookups.set(id, next => resolve({ prevAudioItem: null, nextAudioItem: item(next) })),
      ),
    onMoved: jest.fn(),
    onFailed: jest.fn(),
    trackEvent: jest.fn(),
  }
  const emit = (event: AudioEvent) => player.onEvent.mock.calls[0][0](event)
  return {
    session: new AudioSession(options),
    options,
    emit,
    respond: async (id: string, next: string) => lookups.get(id)?.(next),
    playToTheEnd() {
      emit({ name: 'isStarted', isStarted: true })
      emit({ name: 'isFinished', isFinished: true })
    },
  }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(appState, 'current').mockReturnValue('active')
})
afterEach(() => jest.useRealTimers())

test('after two quick loads only the second story plays, and only its own neighbours are used', async () => {
  const { session, respond } = createSession()
  session.setAudioItem(item('a'))
  session.setAudioItem(item('b'))
  await respond('b', 'after b')
  await respond('a', 'after a')
  jest.advanceTimersByTime(500)
  expect(player.setItem).toHaveBeenCalledTimes(2)
  expect(player.play).toHaveBeenCalledTimes(1)
  expect(session.getState()).toMatchObject({
    audioItem: { id: 'b' },
    nextAudioItem: { id: 'after b' },
  })
})

test('if the next story loads after the current one has ended, it still starts, once', async () => {
  const { session, options, respond, playToTheEnd } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  playToTheEnd()
  await respond('a', 'b')
  session.showMiniPlayer(true)
  jest.advanceTimersByTime(700)
  expect(session.getState().audioItem?.id).toBe('b')
  expect(options.onMoved.mock.calls).toEqual([['a', 'b']])
  expect(options.trackEvent.mock.calls).toMatchObject([
    [{ name: 'auto_play_audio', card: 'mini_payer', context: { source: 'b', audio_time: 0 } }],
  ])
})

test('in the background the next story starts without a timer', async () => {
  const { session, options, respond, playToTheEnd } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  jest.mocked(appState.current).mockReturnValue('background')
  await respond('a', 'b')
  playToTheEnd()
  await respond('b', 'c')
  playToTheEnd()
  expect(session.getState().audioItem?.id).toBe('c')
  expect(player.play).toHaveBeenCalledTimes(3)
  expect(options.onMoved).not.toHaveBeenCalled()
})

test.each([
  ['closing the mini player unloads the story', 'closeMiniPlayer', null],
  ['hiding the mini player keeps the story loaded', 'hideMiniPlayer', 'a'],
] as const)('%s', (_, leave, loadedID) => {
  const { session } = createSession()
  session.setAudioItem(item('a'))
  session.showMiniPlayer(true)
  session[leave]()
  session.onMiniPlayerHidden()
  expect(session.getState().loadedID).toBe(loadedID)
})

test('an interruption delays a story that was about to start, and resumes only a story that played', () => {
  const { session, emit } = createSession()
  session.setAudioItem(item('a'))
  const resume = session.interruptAudio()
  jest.advanceTimersByTime(500)
  expect(player.play).not.toHaveBeenCalled()
  resume()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)

  emit({ name: 'isPlaying', isPlaying: false })
  session.interruptAudio()()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)
})

test('a video that stops because the reader leaves the app doesn’t resume the story in the background', () => {
  const { session, emit } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  emit({ name: 'isPlaying', isPlaying: true })
  const leave = session.interruptAudio(jest.fn())
  emit({ name: 'isPlaying', isPlaying: false })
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

test('without headphones a story doesn’t resume after a video', () => {
  const { session, emit } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  emit({ name: 'isPlaying', isPlaying: true })
  const endVideo = session.interruptAudio(jest.fn())
  emit({ name: 'isPlaying', isPlaying: false })
  emit({ name: 'headphonesLost' })
  endVideo()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(1)
})

test('only what the reader started last plays, and an interrupted story resumes after the last video', () => {
  const { session, emit } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  emit({ name: 'isPlaying', isPlaying: true })

  const [stopFirst, stopSecond] = [jest.fn(), jest.fn()]
  const endFirst = session.interruptAudio(stopFirst)
  emit({ name: 'isPlaying', isPlaying: false })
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

test('a page that interrupts the story doesn’t resume it between its videos', () => {
  const { session, emit } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  emit({ name: 'isPlaying', isPlaying: true })

  // React runs the effects of children first, so the first video calls `interruptAudio` before its page does.
  const stopVideo = jest.fn()
  const endFirst = session.interruptAudio(stopVideo)
  const leavePage = session.interruptAudio()
  emit({ name: 'isPlaying', isPlaying: false })
  endFirst()
  session.interruptAudio(stopVideo)()
  jest.advanceTimersByTime(500)
  expect(stopVideo).not.toHaveBeenCalled()
  expect(player.play).toHaveBeenCalledTimes(1)

  leavePage()
  jest.advanceTimersByTime(500)
  expect(player.play).toHaveBeenCalledTimes(2)
})

test('a story that is started on the lock screen plays on, until the reader returns to the videos', async () => {
  const { session, emit, respond, playToTheEnd } = createSession()
  session.setAudioItem(item('a'))
  jest.advanceTimersByTime(500)
  await respond('a', 'b')
  session.interruptAudio()
  jest.mocked(appState.current).mockReturnValue('background')
  player.pause.mockClear()
  emit({ name: 'isPlaying', isPlaying: true })
  playToTheEnd()
  expect(session.getState().audioItem?.id).toBe('b')
  expect(player.play).toHaveBeenCalledTimes(2)
  expect(player.pause).not.toHaveBeenCalled()

  jest.mocked(appState.current).mockReturnValue('active')
  emit({ name: 'isPlaying', isPlaying: true })
  expect(player.pause).toHaveBeenCalledTimes(1)
})

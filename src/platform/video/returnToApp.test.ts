import { readFileSync } from 'node:fs'
import { runInNewContext } from 'node:vm'

const source =
  'react-native-video/android/src/main/java/com/brentvatne/exoplayer/ReactExoplayerView.java'
const java = readFileSync(require.resolve(source), 'utf8')

/** Runs the Java methods that decide whether a video continues when the reader returns, as JavaScript. */
function createAndroidPlayer() {
  let isPlaying = true
  const setPlaying = (value: boolean) => {
    isPlaying = value
  }
  const methods = ['onHostPause', 'onHostResume', 'setPausedModifier'].map(name => {
    const method = java.match(new RegExp(`${name}\\(.*?\\n {4}}`, 's'))?.[0] ?? ''
    return `function ${method.replace(/\b(Activity|boolean) /g, '')}`
  })
  const view = {
    isPaused: false,
    isInBackground: false,
    playInBackground: false,
    player: { getPlayWhenReady: () => isPlaying },
    setPlayWhenReady: setPlaying,
    resumePlayback: () => setPlaying(true),
    pausePlayback: () => setPlaying(false),
    themedReactContext: { getCurrentActivity: () => null },
    Util: { SDK_INT: 36 },
    Build: { VERSION_CODES: { N: 24 } },
  }
  const { onHostPause, onHostResume, setPausedModifier } = runInNewContext(
    `${methods.join('\n')}; ({ onHostPause, onHostResume, setPausedModifier })`,
    view,
  )
  return {
    isPlaying: () => isPlaying,
    // The buttons of the built-in controls only change the player.
    pressPlay: () => setPlaying(true),
    pressPause: () => setPlaying(false),
    pauseByApp: () => setPausedModifier(true),
    leaveApp: onHostPause,
    returnToApp: onHostResume,
  }
}

test.each([
  ['plays on if it was playing or loading', true, []],
  ['stays paused if the reader has paused it', false, ['pressPause']],
  ['stays paused if the app has paused it', false, ['pauseByApp']],
  ['plays on if the reader has started it again', true, ['pauseByApp', 'pressPlay']],
  [
    'plays on if the reader has started it after the last return',
    true,
    ['pressPause', 'leaveApp', 'returnToApp', 'pressPlay'],
  ],
] as const)('when the reader returns to the app, a video %s', (_name, plays, steps) => {
  const player = createAndroidPlayer()
  for (const step of steps) player[step]()
  player.leaveApp()
  expect(player.isPlaying()).toBe(false)
  player.returnToApp()
  expect(player.isPlaying()).toBe(plays)
})

test('a video stays paused if the headphones were disconnected while the reader was away', () => {
  const player = createAndroidPlayer()
  player.leaveApp()
  player.pauseByApp()
  player.returnToApp()
  expect(player.isPlaying()).toBe(false)
})

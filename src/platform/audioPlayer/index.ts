import { type NativeModule, requireOptionalNativeModule } from 'expo'
import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { createEmitter } from '../emitter'
import { pictureAddress } from '../images/pictureAddress'
import type { AudioEvent, AudioItem, AudioPlayer } from './types'

export * from './types'

declare class Headphones extends NativeModule<{ disconnect: () => void }> {}

type SystemPlayer = ReturnType<typeof createAudioPlayer>

const events = createEmitter<AudioEvent>()
let player: SystemPlayer | null = null
let item: AudioItem | null = null
let isStarted = false
let isFinished = false
let isPlaying = false
let isPaused = false
let isAudible = false
let hasFailed = false
let hasControls = false

export const audioPlayer: AudioPlayer = {
  setItem(next) {
    item = next
    isStarted = false
    isFinished = false
    if (next) load(next)
    else unload()
    audioPlayer.sync()
  },
  itemId: () => item?.id ?? null,
  play() {
    // After an error the player doesn't load the item again by itself, and at the end it doesn't rewind.
    if (item && hasFailed) {
      const position = player?.currentTime
      load(item)
      if (position) audioPlayer.seek(position)
    } else if (isFinished) audioPlayer.seek(0)
    if (item && !hasControls) showControls(item)
    isPaused = false
    player?.play()
  },
  pause() {
    isPaused = true
    player?.pause()
    // While Android's player loads, it doesn't report the pause.
    if (player?.isBuffering) audioPlayer.sync()
  },
  toggle: () => (isPlaying ? audioPlayer.pause() : audioPlayer.play()),
  seek(seconds) {
    const end = player?.duration || item?.duration || 0
    isFinished = false
    void player?.seekTo(Math.min(Math.max(0, seconds), end))
  },
  sync() {
    if (player) handleStatus(player.currentStatus)
    else
      handleStatus({
        currentTime: 0,
        duration: 0,
        playing: false,
        isBuffering: false,
        didJustFinish: false,
        error: null,
      })
  },
  hideControlsUnlessPlaying() {
    audioPlayer.sync()
    if (isPlaying) return
    player?.clearLockScreenControls()
    hasControls = false
  },
  onEvent: events.on,
}

/** The app's own native module in modules/headphones. Null on iOS, where the system itself pauses the audio. */
const headphones = requireOptionalNativeModule<Headphones>('Headphones')
headphones?.addListener('disconnect', () => events.emit({ name: 'headphonesLost' }))

function load(next: AudioItem) {
  if (!player) {
    void setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
    })
    player = createAudioPlayer(null, { updateInterval: 500 })
    player.addListener('playbackStatusUpdate', handleStatus)
  }
  hasFailed = false
  // Otherwise the player would start the new item at once if the previous one was playing.
  player.pause()
  player.replace({ uri: next.audioURL })
  showControls(next)
}

/**
 * Shows the item in the system's media controls. Without them Android would stop the audio after some minutes in the
 * background.
 */
function showControls({ title, author, imageURL }: AudioItem) {
  hasControls = true
  player?.setActiveForLockScreen(true, {
    title,
    artist: author,
    // Android accepts a URL or undefined. An empty string throws.
    artworkUrl: pictureAddress(imageURL) || undefined,
  })
}

function unload() {
  // `remove` only drops the reference. The audio would go on until the player is garbage-collected.
  player?.pause()
  player?.clearLockScreenControls()
  player?.remove()
  player?.release()
  player = null
}

type Status = Pick<
  AudioStatus,
  'currentTime' | 'duration' | 'playing' | 'isBuffering' | 'didJustFinish' | 'error'
>

function handleStatus(status: Status) {
  // Only a single status event has `didJustFinish` or `error`, so `isFinished` and `hasFailed` store them.
  // After an error the system's media controls load the item again by themselves.
  if (status.playing) hasFailed = false
  if (status.error) {
    hasFailed = true
    events.emit({ name: 'failed' })
  }
  isFinished = status.didJustFinish || (isFinished && !status.playing)
  isStarted ||= status.playing
  const wasAudible = isAudible
  isAudible = status.playing && !status.isBuffering
  if (isAudible) isPaused = false
  isPlaying = status.playing && !isPaused && !hasFailed
  events.emit({ name: 'currentTime', currentTime: status.currentTime })
  events.emit({ name: 'duration', duration: status.duration || item?.duration || 0 })
  events.emit({ name: 'isPlaying', isPlaying })
  events.emit({ name: 'isStarted', isStarted })
  events.emit({ name: 'isFinished', isFinished })
  // Last, because a listener may pause the audio at once. Then a video must keep the focus.
  if (isAudible && !wasAudible) keepAudioFocus()
}

/**
 * Android's player gives up the audio focus whenever the sound stops, also while it loads after a seek, and requests it
 * only in `play`, which the system's media controls don't call. Without the focus the audio would go on during a call, or
 * together with another app's music.
 */
function keepAudioFocus() {
  // The audio may have been paused since the status was sent.
  if (player?.playing) player.play()
}

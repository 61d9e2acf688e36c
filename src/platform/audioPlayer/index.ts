import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { createEmitter } from '../emitter'
import { pictureAddress } from '../images/pictureAddress'
import type { AudioEvent, AudioItem, AudioPlayer } from './types'

export * from './types'

type SystemPlayer = ReturnType<typeof createAudioPlayer>

const events = createEmitter<AudioEvent>()
let player: SystemPlayer | null = null
let item: AudioItem | null = null
let isStarted = false
let isFinished = false
let hasFailed = false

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
    // The system's player neither loads again after an error nor rewinds at the end.
    if (item && hasFailed) {
      const place = player?.currentTime
      load(item)
      if (place) audioPlayer.seek(place)
    } else if (isFinished) audioPlayer.seek(0)
    player?.play()
  },
  pause: () => player?.pause(),
  toggle: () => (player?.playing && !hasFailed ? player.pause() : audioPlayer.play()),
  seek(seconds) {
    const end = player?.duration || item?.duration || 0
    isFinished = false
    void player?.seekTo(Math.min(Math.max(0, seconds), end))
  },
  sync() {
    if (player) tell(player.currentStatus)
    else tell({ currentTime: 0, duration: 0, playing: false, didJustFinish: false, error: null })
  },
  onEvent: events.on,
}

/** The system's own controls show the item, and keep it playing while the app is away. */
function load({ audioURL, title, author, imageURL }: AudioItem) {
  if (!player) {
    void setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
    })
    player = createAudioPlayer(null, { updateInterval: 500 })
    player.addListener('playbackStatusUpdate', tell)
  }
  hasFailed = false
  // It would go on playing with the new source.
  player.pause()
  player.replace({ uri: audioURL })
  player.setActiveForLockScreen(true, {
    title,
    artist: author,
    // Android takes an address or nothing: an empty text throws.
    artworkUrl: pictureAddress(imageURL) || undefined,
  })
}

function unload() {
  // `remove` only forgets the player, which would sound until it is collected.
  player?.pause()
  player?.clearLockScreenControls()
  player?.remove()
  player?.release()
  player = null
}

type Status = Pick<AudioStatus, 'currentTime' | 'duration' | 'playing' | 'didJustFinish' | 'error'>

function tell(status: Status) {
  // The end and an error come with one status only.
  if (status.error) {
    hasFailed = true
    events.emit({ name: 'failed' })
  }
  isFinished = status.didJustFinish || (isFinished && !status.playing)
  isStarted ||= status.playing
  events.emit({ name: 'currentTime', currentTime: status.currentTime })
  events.emit({ name: 'duration', duration: status.duration || item?.duration || 0 })
  events.emit({ name: 'isPlaying', isPlaying: status.playing && !hasFailed })
  events.emit({ name: 'isStarted', isStarted })
  events.emit({ name: 'isFinished', isFinished })
}

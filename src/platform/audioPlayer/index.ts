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

export const audioPlayer: AudioPlayer = {
  setItem(next) {
    item = next
    isStarted = false
    if (next) load(next)
    else unload()
    audioPlayer.sync()
  },
  itemId: () => item?.id ?? null,
  play: () => player?.play(),
  pause: () => player?.pause(),
  toggle: () => (player?.playing ? player.pause() : player?.play()),
  seek(seconds) {
    const end = player?.duration || item?.duration || 0
    void player?.seekTo(Math.min(Math.max(0, seconds), end))
  },
  sync() {
    if (player) tell(player.currentStatus)
    else tell({ currentTime: 0, duration: 0, playing: false, didJustFinish: false })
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
  player.replace({ uri: audioURL })
  player.setActiveForLockScreen(true, {
    title,
    artist: author,
    artworkUrl: pictureAddress(imageURL),
  })
}

function unload() {
  player?.clearLockScreenControls()
  player?.remove()
  player = null
}

function tell(status: Pick<AudioStatus, 'currentTime' | 'duration' | 'playing' | 'didJustFinish'>) {
  isStarted ||= status.playing
  events.emit({ name: 'currentTime', currentTime: status.currentTime })
  events.emit({ name: 'duration', duration: status.duration || item?.duration || 0 })
  events.emit({ name: 'isPlaying', isPlaying: status.playing })
  events.emit({ name: 'isStarted', isStarted })
  events.emit({ name: 'isFinished', isFinished: status.didJustFinish })
}

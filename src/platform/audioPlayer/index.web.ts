import { createEmitter } from '../emitter'
import type { AudioEvent, AudioItem, AudioPlayer } from './types'

export * from './types'

const events = createEmitter<AudioEvent>()
const audio = new Audio()
let item: AudioItem | null = null
let isStarted = false

audio.addEventListener('timeupdate', () => emitTime())
audio.addEventListener('durationchange', () => emitDuration())
audio.addEventListener('play', () => emitPlaying())
audio.addEventListener('pause', () => emitPlaying())
audio.addEventListener('playing', () => {
  isStarted = true
  events.emit({ name: 'isStarted', isStarted })
})
audio.addEventListener('ended', () => emitFinished())
audio.addEventListener('seeking', () => emitFinished())
// After an error the audio element still reports that it is playing.
audio.addEventListener('error', () => {
  audio.pause()
  events.emit({ name: 'failed' })
})

export const audioPlayer: AudioPlayer = {
  setItem(next) {
    audio.pause()
    item = next
    isStarted = false
    if (next) audio.src = next.audioURL
    else audio.removeAttribute('src')
    audio.load()
    audioPlayer.sync()
  },
  itemId: () => item?.id ?? null,
  play() {
    if (!item) return
    if (audio.error) {
      const position = audio.currentTime
      audio.load()
      audio.currentTime = position
    }
    audio.play().catch(() => emitPlaying())
  },
  pause: () => audio.pause(),
  toggle: () => (audio.paused || audio.error ? audioPlayer.play() : audioPlayer.pause()),
  seek(seconds) {
    audio.currentTime = Math.min(Math.max(0, seconds), duration())
  },
  sync() {
    emitTime()
    emitDuration()
    emitPlaying()
    events.emit({ name: 'isStarted', isStarted })
    emitFinished()
  },
  hideControlsUnlessPlaying() {},
  onEvent: events.on,
}

const duration = () => (Number.isFinite(audio.duration) ? audio.duration : (item?.duration ?? 0))
const emitTime = () => events.emit({ name: 'currentTime', currentTime: audio.currentTime })
const emitDuration = () => events.emit({ name: 'duration', duration: duration() })
const emitPlaying = () =>
  events.emit({ name: 'isPlaying', isPlaying: !audio.paused && !audio.error })
const emitFinished = () => events.emit({ name: 'isFinished', isFinished: audio.ended })

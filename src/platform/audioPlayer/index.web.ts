import { createEmitter } from '../emitter'
import type { AudioEvent, AudioItem, AudioPlayer } from './types'

export * from './types'

const events = createEmitter<AudioEvent>()
const audio = new Audio()
let item: AudioItem | null = null
let isStarted = false

audio.addEventListener('timeupdate', () => tellTime())
audio.addEventListener('durationchange', () => tellDuration())
audio.addEventListener('play', () => tellPlaying())
audio.addEventListener('pause', () => tellPlaying())
audio.addEventListener('playing', () => {
  isStarted = true
  events.emit({ name: 'isStarted', isStarted })
})
audio.addEventListener('ended', () => tellFinished())
audio.addEventListener('seeking', () => tellFinished())
// After an error the element still claims to play.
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
      const place = audio.currentTime
      audio.load()
      audio.currentTime = place
    }
    audio.play().catch(() => tellPlaying())
  },
  pause: () => audio.pause(),
  toggle: () => (audio.paused || audio.error ? audioPlayer.play() : audioPlayer.pause()),
  seek(seconds) {
    audio.currentTime = Math.min(Math.max(0, seconds), duration())
  },
  sync() {
    tellTime()
    tellDuration()
    tellPlaying()
    events.emit({ name: 'isStarted', isStarted })
    tellFinished()
  },
  onEvent: events.on,
}

const duration = () => (Number.isFinite(audio.duration) ? audio.duration : (item?.duration ?? 0))
const tellTime = () => events.emit({ name: 'currentTime', currentTime: audio.currentTime })
const tellDuration = () => events.emit({ name: 'duration', duration: duration() })
const tellPlaying = () =>
  events.emit({ name: 'isPlaying', isPlaying: !audio.paused && !audio.error })
const tellFinished = () => events.emit({ name: 'isFinished', isFinished: audio.ended })

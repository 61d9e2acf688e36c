import { createContext, use } from 'react'
import type { AudioSession, AudioState } from './AudioSession'
import { idleAudioState } from './AudioSession'

type Operations = Pick<
  AudioSession,
  | 'setAudioItem'
  | 'playNextAudioItem'
  | 'playPrevAudioItem'
  | 'showMiniPlayer'
  | 'hideMiniPlayer'
  | 'interruptAudio'
  | 'getPosition'
>

export const createAudioContextValue = (state: AudioState, operations: Operations) => ({
  audioItem: state.audioItem,
  prevAudioItem: state.prevAudioItem,
  nextAudioItem: state.nextAudioItem,
  loadedID: state.loadedID,
  duration: state.duration,
  playingState: {
    isPlaying: state.isPlaying,
    prevIsPlaying: state.prevIsPlaying,
    isStarted: state.isStarted && !state.isFinished,
  },
  setAudioItem: operations.setAudioItem,
  playNextAudioItem: operations.playNextAudioItem,
  playPrevAudioItem: operations.playPrevAudioItem,
  showMiniPlayer: operations.showMiniPlayer,
  hideMiniPlayer: operations.hideMiniPlayer,
  interruptAudio: operations.interruptAudio,
  getPosition: operations.getPosition,
})

export const AudioPlayerContext = createContext(
  createAudioContextValue(idleAudioState, {
    setAudioItem() {},
    playNextAudioItem() {},
    playPrevAudioItem() {},
    showMiniPlayer() {},
    hideMiniPlayer() {},
    interruptAudio: () => () => {},
    getPosition: () => 0,
  }),
)

/**
 * The playback state of the story with this id. If the player has another story, it is the state of a stopped player.
 */
export function useAudioPlayback(id: string) {
  const { audioItem, loadedID, duration, playingState, getPosition } = use(AudioPlayerContext)
  const isLoaded = loadedID === id
  const isCurrent = isLoaded && audioItem?.id === id
  return {
    isLoaded,
    isCurrent,
    isPlaying: isCurrent && playingState.isPlaying,
    isStarted: isCurrent && playingState.isStarted,
    duration: isCurrent ? duration : 0,
    getPosition: () => (isCurrent ? getPosition() : 0),
  }
}

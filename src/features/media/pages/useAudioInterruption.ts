import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { AudioPlayerContext } from '../audio/AudioPlayerContext'

/** Pauses the audio story and hides the mini player while a page with videos or snaps is focused. */
export function useAudioInterruption() {
  const isFocused = useIsFocused()
  const { loadedID, interruptAudio, showMiniPlayer, hideMiniPlayer } = use(AudioPlayerContext)
  const showAgain = useEffectEvent(() => loadedID && showMiniPlayer())
  useEffect(() => {
    if (!isFocused) return
    // Without an animation, because the mini player would cover the video's buttons.
    hideMiniPlayer(true)
    const resumeAudio = interruptAudio()
    return () => {
      resumeAudio()
      showAgain()
    }
  }, [isFocused, hideMiniPlayer, interruptAudio])
}

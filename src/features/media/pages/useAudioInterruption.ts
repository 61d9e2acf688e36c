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
    // `true` hides it at once. With the usual delay it would cover the video's buttons for a second.
    hideMiniPlayer(true)
    const resumeAudio = interruptAudio()
    return () => {
      resumeAudio()
      showAgain()
    }
  }, [isFocused, hideMiniPlayer, interruptAudio])
}

import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { AudioPlayerContext } from '../audio/AudioPlayerContext'

/** While a page of videos or snaps has the focus, the audio story waits out of sight. */
export function useAudioInterruption() {
  const isFocused = useIsFocused()
  const { heldID, interruptAudio, showMiniPlayer, hideMiniPlayer } = use(AudioPlayerContext)
  const showAgain = useEffectEvent(() => heldID && showMiniPlayer())
  useEffect(() => {
    if (!isFocused) return
    // At once: it floats just where the video's buttons are.
    hideMiniPlayer(true)
    const resumeAudio = interruptAudio()
    return () => {
      resumeAudio()
      showAgain()
    }
  }, [isFocused, hideMiniPlayer, interruptAudio])
}

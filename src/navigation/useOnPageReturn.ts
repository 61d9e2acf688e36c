import { useEffect, useEffectEvent } from 'react'
import { useStackNavigation } from './routes'

/** The reader is back from a screen above, where what this one shows may have been changed. */
export function useOnPageReturn(onReturn: () => void) {
  const navigation = useStackNavigation()
  const tell = useEffectEvent(onReturn)
  useEffect(() => {
    let wasAway = false
    const stops = [
      navigation.addListener('blur', () => {
        wasAway = true
      }),
      navigation.addListener('focus', () => wasAway && tell()),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
}

import { useEffect, useEffectEvent } from 'react'
import { useStackNavigation } from './routes'

/** Calls `onReturn` when the reader returns from a screen above, which may have changed the data of this one. */
export function useOnPageReturn(onReturn: () => void) {
  const navigation = useStackNavigation()
  const handleReturn = useEffectEvent(onReturn)
  useEffect(() => {
    let wasAway = false
    const stops = [
      navigation.addListener('blur', () => {
        wasAway = true
      }),
      navigation.addListener('focus', () => wasAway && handleReturn()),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
}

import { useEffect, useEffectEvent } from 'react'
import { useStackNavigation } from '@/navigation/routes'

/** The writer is back from a screen above, where a draft may have been saved, sent in or created. */
export function useOnReturn(onReturn: () => void) {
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

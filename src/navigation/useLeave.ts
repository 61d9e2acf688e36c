import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useState } from 'react'

/** Calls back whenever another screen takes the place of this one, which stays mounted below it. */
export function useLeave(onLeave: () => void) {
  const navigation = use(NavigationContext)
  const leave = useEffectEvent(onLeave)
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation])
}

/** As the key of a foreign player, it silences what would sound on under the next screen. */
export function useVisitNumber() {
  const [visit, setVisit] = useState(0)
  useLeave(() => setVisit(visit + 1))
  return visit
}

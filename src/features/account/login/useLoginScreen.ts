import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { afterLogin } from './loginUnderWay'

/**
 * Ends what waits for a login once the reader has left the login page. A page that stands in the
 * place of another screen leaves the requests waiting: that screen comes back with the login.
 */
export function useLoginScreen(shouldGoBack: boolean, onReturn: () => void) {
  const navigation = useNavigation()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page keeps its kind, and the event its way
  useEffect(() => {
    let isAway = false
    const stops = [
      navigation.addListener('blur', () => {
        isAway = true
      }),
      navigation.addListener('focus', () => {
        if (isAway) onReturn()
        isAway = false
      }),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the page closes
  useEffect(
    () => () => {
      // The page can close before the login on it has sent the requests again.
      if (shouldGoBack) void afterLogin(cancelParkedOperations)
    },
    [],
  )
}

function cancelParkedOperations() {
  for (const [, cancel] of unauthenticatedOperations.splice(0).reverse()) cancel('Cancelled')
}

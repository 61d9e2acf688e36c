import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { storeLoginRef } from '@/core/data/loginRef'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { removeItem } from '@/core/data/store'
import { afterLogin } from './loginUnderWay'

/** The ways to log in that have pages of their own. */
const FURTHER_PAGES = ['PhoneNumberLogin', 'Register']

/**
 * Ends what waits for a login once the reader has left the login page. A page that stands in the
 * place of another screen leaves the requests waiting: that screen comes back with the login, also
 * with one on a further page.
 */
export function useLoginScreen(shouldGoBack: boolean, onReturn: () => void) {
  const navigation = useNavigation()
  const route = useRoute()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page keeps its kind, and the event its way
  useEffect(() => {
    let isAway = false
    let isReturnNoted = false
    const forgetReturn = () => {
      if (isReturnNoted) void afterLogin(() => removeItem('LOGIN_REF'))
      isReturnNoted = false
    }
    const stops = [
      navigation.addListener('blur', () => {
        isAway = true
        if (shouldGoBack) return
        const opened = RouteNavigationService.navigationRef.getCurrentRoute()?.name ?? ''
        isReturnNoted = FURTHER_PAGES.includes(opened)
        if (isReturnNoted) storeLoginRef(route)
      }),
      navigation.addListener('focus', () => {
        if (isAway) onReturn()
        isAway = false
        forgetReturn()
      }),
    ]
    return () => {
      for (const stop of stops) stop()
      forgetReturn()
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

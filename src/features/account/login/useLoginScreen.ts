import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { storeLoginRef } from '@/core/data/loginRef'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { removeItem } from '@/core/data/store'
import { afterLogin } from './loginInProgress'

/** The routes that the login page opens and on which the reader can also log in. */
const FURTHER_PAGES = ['PhoneNumberLogin', 'Register']

/**
 * Cancels the parked requests when the reader leaves the login page without a login. If the page is rendered in place
 * of a screen (`shouldGoBack` is false), they stay parked for that screen. `LOGIN_REF` then leads back to it after a
 * login on one of the `FURTHER_PAGES`.
 */
export function useLoginScreen(shouldGoBack: boolean, onReturn: () => void) {
  const navigation = useNavigation()
  const route = useRoute()

  // biome-ignore lint/correctness/useExhaustiveDependencies: `shouldGoBack` never changes, and the first `onReturn` stays valid
  useEffect(() => {
    let isAway = false
    let hasStoredRef = false
    const removeStoredRef = () => {
      if (hasStoredRef) void afterLogin(() => removeItem('LOGIN_REF'))
      hasStoredRef = false
    }
    const stops = [
      navigation.addListener('blur', () => {
        isAway = true
        if (shouldGoBack) return
        const opened = RouteNavigationService.navigationRef.getCurrentRoute()?.name ?? ''
        hasStoredRef = FURTHER_PAGES.includes(opened)
        if (hasStoredRef) storeLoginRef(route)
      }),
      navigation.addListener('focus', () => {
        if (isAway) onReturn()
        isAway = false
        removeStoredRef()
      }),
    ]
    return () => {
      for (const stop of stops) stop()
      removeStoredRef()
    }
  }, [navigation])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only on unmount
  useEffect(
    () => () => {
      // The page can unmount before its login has sent the parked requests.
      if (shouldGoBack) void afterLogin(cancelParkedOperations)
    },
    [],
  )
}

function cancelParkedOperations() {
  for (const [, cancel] of unauthenticatedOperations.splice(0).reverse()) cancel('Cancelled')
}

import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { getString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { afterLogin } from '@/features/account/login/loginInProgress'
import { InvariantView } from '@/shell/InvariantView'
import { useFocusedState } from '@/tracking/observers/useFocusedState'
import { Button, View } from '@/uikit'
import { useMailNotice } from './useMailNotice'

/**
 * Renders its screen for guests only. Signed-in readers go back to the previous page. If there is none, they see a
 * message instead.
 */
export function RestrictedWrapper({ children }: { children?: ReactNode }) {
  const navigation = useNavigation()
  const isFocused = useFocusedState()
  const { data, loading } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const user = data?.FindCurrentUser
  const [isClosed, setIsClosed] = useState(true)
  const showMailNotice = useMailNotice()
  const leave = useEffectEvent(() => {
    if (isClosed) showMailNotice()
    navigation.goBack()
  })

  useEffect(() => {
    if (!user) {
      if (!loading) setIsClosed(false)
      return
    }
    let isCurrent = true
    // Waits for the end of the login, which may itself navigate to another page.
    void afterLogin(() => {
      if (!isCurrent) return
      // With `LOGIN_REF` the reader has logged in for an action on another page, and the login itself opens that page.
      const hasLeft = !isFocused || !navigation.isFocused()
      if (!hasLeft && !getString('LOGIN_REF') && navigation.canGoBack()) leave()
      setIsClosed(true)
    })
    return () => {
      isCurrent = false
    }
  }, [user, loading, isFocused, navigation])

  if (!isClosed && !loading) return children
  return (
    <View flex={1} flexAlignItems="center" flexJustifyContent="center">
      {loading || !user ? (
        <ActivityIndicator size="large" />
      ) : (
        <InvariantView
          type="no-content"
          title="Anda sudah login"
          description="Silahkan kembali ke halaman sebelumnya"
        >
          <View marginTop={20}>
            <Button onClick={() => navigation.canGoBack() && navigation.goBack()}>Kembali</Button>
          </View>
        </InvariantView>
      )}
    </View>
  )
}

import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { getString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { afterLogin } from '@/features/account/login/loginUnderWay'
import { InvariantView } from '@/shell/InvariantView'
import { useFocusedState } from '@/tracking/observers/useFocusedState'
import { Button, View } from '@/uikit'
import { useMailNotice } from './useMailNotice'

/** Shows its screen to readers who aren't logged in; others go back to where they came from. */
export function RestrictedWrapper({ children }: { children?: ReactNode }) {
  const navigation = useNavigation()
  const isFocused = useFocusedState()
  const { data, loading } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const user = data?.FindCurrentUser
  const [isGuarded, setIsGuarded] = useState(true)
  const tellOfMail = useMailNotice()
  const leave = useEffectEvent(() => {
    if (isGuarded) tellOfMail()
    navigation.goBack()
  })

  useEffect(() => {
    if (!user) {
      if (!loading) setIsGuarded(false)
      return
    }
    let isCurrent = true
    // The login on the screen has yet to report itself, and may lead on.
    void afterLogin(() => {
      if (!isCurrent) return
      // A login that was asked for elsewhere leads on by itself.
      const isLeft = !isFocused || !navigation.isFocused()
      if (!isLeft && !getString('LOGIN_REF') && navigation.canGoBack()) leave()
      setIsGuarded(true)
    })
    return () => {
      isCurrent = false
    }
  }, [user, loading, isFocused, navigation])

  if (!isGuarded && !loading) return children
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

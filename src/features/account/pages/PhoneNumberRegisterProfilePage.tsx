import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { RouteActions, useRouteParams } from '@/navigation/routes'
import { InvariantView } from '@/shell/InvariantView'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { View } from '@/uikit'
import { PhoneAccountPicker } from '../phone/PhoneAccountPicker'
import { useVerifyOtpResult } from '../phone/VerifyOtpResultProvider'

export default function PhoneNumberRegisterProfilePage() {
  const navigation = useNavigation()
  const { phoneNumber } = useRouteParams<'PhoneNumberRegisterProfile'>()
  const { verifyOtpResult: result, setVerifyOtpResult } = useVerifyOtpResult()

  // biome-ignore lint/correctness/useExhaustiveDependencies: only on mount and unmount, because a verification is valid for one visit
  useEffect(() => {
    if (!result) navigation.dispatch(RouteActions.replace('Tab'))
    return () => setVerifyOtpResult(null)
  }, [])

  return (
    <Track
      part={{ page: PageTypes.SETUP_ACCOUNT, context: { no_hp: phoneNumber } }}
      dispatchOnMount
    >
      {result?.token && phoneNumber ? (
        <PhoneAccountPicker phoneNumber={phoneNumber} token={result.token} result={result} />
      ) : (
        <View paddingX={24} paddingTop={20}>
          <InvariantView type="not-found-page" />
        </View>
      )}
    </Track>
  )
}

import { CommonActions, useNavigation } from '@react-navigation/native'
import { Button, View } from 'react-native'
import { UnbuiltPage } from '@/navigation/UnbuiltPage'
import { OnboardingStatusService } from '../onboarding/OnboardingStatusService'

export default function ChannelOnboardingPage() {
  const navigation = useNavigation()

  const finish = () => {
    const linked = OnboardingStatusService.getActionStateFromDeeplink()
    OnboardingStatusService.setOnboardingChannelPreference([])
    if (linked) navigation.dispatch(CommonActions.reset(linked))
    OnboardingStatusService.removeActionStateFromDeeplink()
  }

  return (
    <>
      <UnbuiltPage title="Pilih kanal" />
      <View style={{ padding: 20 }}>
        <Button title="Selanjutnya" onPress={finish} />
      </View>
    </>
  )
}

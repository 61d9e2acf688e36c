import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { Button, View } from 'react-native'
import { UnbuiltPage } from '@/navigation/UnbuiltPage'
import { OnboardingStatusService } from '../onboarding/OnboardingStatusService'

export default function ChannelOnboardingPage() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()

  const finish = () => {
    const linked = OnboardingStatusService.getActionStateFromDeeplink()
    OnboardingStatusService.setOnboardingChannelPreference([])
    if (linked) navigation.reset(linked)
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

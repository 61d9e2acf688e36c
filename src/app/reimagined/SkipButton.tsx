import { CommonActions, useNavigation } from '@react-navigation/native'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { Button, View } from '@/uikit2'

/** Leaves the welcome pages. Opens the link that was pending, or the home screen. */
export function SkipButton() {
  const navigation = useNavigation()
  const skip = () => {
    const linked = OnboardingStatusService.getActionStateFromDeeplink()
    if (linked) navigation.dispatch(CommonActions.reset(linked))
    else navigation.reset({ routes: [{ name: 'Tab', params: { screen: 'Home' } }] })
  }
  return (
    <View height="100%" paddingRight={12} flexAlignItems="center" flexJustifyContent="center">
      <Button variant="glass" rounded size="small" qaTag="btn-skip" onClick={skip}>
        Lewati
      </Button>
    </View>
  )
}

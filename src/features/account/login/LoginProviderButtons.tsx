import { useNavigation } from '@react-navigation/native'
import { t } from '@/shell/texts'
import { EventTypes, LoginProvider } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, type ButtonProps, Text, View } from '@/uikit'
import {
  AppleSignInButtonNativeComponent,
  isCanLoadSignInWithApple,
  type LoginRequests,
} from './RequestLogin'

interface Props {
  requests: LoginRequests
  /** Whether a press on Facebook, Google or Apple sends tracking events. */
  tracksProviders?: boolean
}

/** The buttons to log in without an email and a password. */
export function LoginProviderButtons({ requests, tracksProviders = true }: Props) {
  const navigation = useNavigation()
  const { trackEvent } = useTracking()
  const choose = (medium: string) =>
    trackEvent({ name: EventTypes.CLICK_LOGIN_BY, context: { medium } })
  const logInBy = (medium: string, request: () => void) => () => {
    if (tracksProviders) {
      trackEvent({ name: EventTypes.CLICK_LOGIN })
      choose(medium)
    }
    request()
  }
  return (
    <>
      <View marginY={20}>
        <Text size="small" colorScheme="secondary" textAlign="center">
          {t('login:email-login-instruction', 'Atau gunakan')}
        </Text>
      </View>
      <ProviderButton
        label="Facebook"
        icon="fb"
        qaTag="login-facebook"
        onClick={logInBy(LoginProvider.FB, requests.requestFacebookLogin)}
      />
      <ProviderButton
        label="Google"
        icon="google"
        qaTag="login-google"
        onClick={logInBy(LoginProvider.GOOGLE, requests.requestGoogleLogin)}
      />
      {isCanLoadSignInWithApple && (
        <View marginBottom={12}>
          <AppleSignInButtonNativeComponent
            onClick={logInBy(LoginProvider.APPLE, requests.requestAppleLogin)}
            style={{ height: 44, width: '100%' }}
          />
        </View>
      )}
      <ProviderButton
        label="Nomor Handphone"
        icon="smartphone"
        iconColor="cyan"
        qaTag="login-phone-number"
        onClick={() => {
          choose(LoginProvider.PHONE)
          navigation.navigate('PhoneNumberLogin')
        }}
      />
    </>
  )
}

const ProviderButton = ({ label, ...button }: ButtonProps & { label: string }) => (
  <View marginBottom={12}>
    <Button block iconColor="default" {...button}>
      {label}
    </Button>
  </View>
)

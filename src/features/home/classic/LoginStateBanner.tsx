import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useOnAppOrConnectionReturn } from '@/shell/useOnAppOrConnectionReturn'
import { CardNames, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { Separator, Text, useTheme, View } from '@/uikit'
import { type BannerType, chooseBanner } from './chooseBanner'
import { type LoginBanner, LoginStateBannerCard } from './LoginStateBannerCard'
import { useBannerVisibility } from './useBannerVisibility'

/** A banner that invites the reader to log in or to complete their account. */
export function LoginStateBanner() {
  const { common } = useTheme()
  const navigation = use(NavigationContext)
  const { trackEvent } = useTracking()
  const { data, loading, refetch } = useFindCurrentUserQuery({
    notifyOnNetworkStatusChange: true,
  })
  const user = data?.FindCurrentUser
  const { isVisible, close } = useBannerVisibility(user)
  const type = chooseBanner(user)

  useOnAppOrConnectionReturn(() => {
    // The reader verifies the address in their mail app, so the app fetches the user again when they return.
    if (type === 'verification-email') refetch().catch(() => {})
  })

  if (loading && !user) return <BannerPlaceholder />
  if (!isVisible || !type) return null

  const context = {
    card_position: 4,
    card_name: CardNames.BANNER,
    // In events the types have underscores instead of hyphens.
    banner_type: type.replaceAll('-', '_'),
  }
  const openOnPress = (name: string, route: string, params?: object) => () => {
    trackEvent({ name, context })
    navigation?.navigate(route, params)
  }
  const closeByReader = () => {
    trackEvent({ name: EventTypes.CLICK_CLOSE, context })
    close()
  }

  return (
    <ScrollTracking
      id="loginState"
      index={4}
      scrollType={EventTypes.SCROLL_VIEW_BANNER}
      context={context}
    >
      <LoginStateBannerCard
        banner={{
          type,
          profileMeter: user?.profileMeter ?? 0,
          ...getPressHandlers(type, openOnPress),
        }}
        showClose={Boolean(user)}
        onClose={closeByReader}
      />
      <Separator color={common.background.secondary} />
    </ScrollTracking>
  )
}

type OpenOnPress = (name: string, route: string, params?: object) => () => void

function getPressHandlers(type: BannerType, openOnPress: OpenOnPress): Partial<LoginBanner> {
  const { CLICK_BANNER, CLICK_LOGIN, CLICK_REGISTER } = EventTypes
  switch (type) {
    case 'login':
      return {
        onLogin: openOnPress(CLICK_LOGIN, 'Login'),
        onRegister: openOnPress(CLICK_REGISTER, 'Register', {}),
      }
    case 'add-email':
      return { onRegister: openOnPress(CLICK_BANNER, 'UserManageEmail') }
    case 'add-phone-number':
      return { onRegister: openOnPress(CLICK_BANNER, 'PhoneNumberSetting') }
    case 'verification-email':
      return { onVerify: openOnPress(CLICK_BANNER, 'UserManageEmail') }
    case 'verification-phone-number':
      return { onVerify: openOnPress(CLICK_BANNER, 'PhoneNumberSetting') }
    case 'profile-meters':
      return { onEditProfile: openOnPress(CLICK_BANNER, 'ProfileEdit', {}) }
  }
}

function BannerPlaceholder() {
  const { common } = useTheme()
  return (
    <View flex={1} flexDirection="row" padding={12}>
      <View flex={1} width={80} height={80} bordered backgroundColor={common.component.outline} />
      <View flex={2} marginLeft={6}>
        <View paddingBottom={16}>
          <Text size="small" fontWeight="medium" placeholder>
            Lorem ipsum dolor sit amet, Lorem ipsum.
          </Text>
          <View marginTop={4}>
            <Text size="small" placeholder>
              Lorem ipsum dolor sit amet
            </Text>
          </View>
        </View>
      </View>
    </View>
  )
}

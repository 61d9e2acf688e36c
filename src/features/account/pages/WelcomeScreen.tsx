import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { AuthHelper, type RequireLoginOptions } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { SnapScroll, type SnapScrollHandle } from '@/platform/snapScroll'
import { useAfterLayout } from '@/platform/useAfterLayout'
import { useWindowSize } from '@/platform/window'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { ArtworkStateView, Button, Space, Text, View } from '@/uikit'

const pages = [
  { type: 'terbaru', artwork: 'get-latest-update' },
  { type: 'collection', artwork: 'collection' },
  { type: 'dark_mode', artwork: 'dark-mode' },
  { type: 'register_login', artwork: 'max-experience' },
]

/** Introduces the app after the choice of channels. `endOnboardingAtTabs` ends the onboarding. */
export default function WelcomeScreen() {
  const navigation = useStackNavigation()
  const { welcomeScreenType } = useRouteParams<'WelcomeScreen'>()
  const { width } = useWindowSize()
  const pager = useRef<SnapScrollHandle>(null)
  const [index, setIndex] = useState(0)
  const { trackEvent } = useTracking(
    {
      page: PageTypes.WELCOME_SCREEN,
      parent_page: PageTypes.WELCOME_SCREEN,
      context: { welcome_screen_type: pages[index].type },
    },
    { dispatchOnMount: true },
  )

  useAfterLayout(width, () => pager.current?.scrollTo(index * width, { animated: false }))

  const show = (next: number) => {
    const type = pages[next]?.type
    if (!type || next === index) return
    if (welcomeScreenType !== undefined) navigation.setParams({ welcomeScreenType: type })
    setIndex(next)
    trackEvent({ context: { welcome_screen_type: type } })
  }
  const turnPage = () => {
    trackEvent({ name: EventTypes.CLICK_NEXT })
    pager.current?.scrollTo((index + 1) * width, { animated: true })
    // On a phone `onScrollEnd` isn't called after `scrollTo`.
    show(index + 1)
  }
  // A reader who accepted an invitation before the onboarding is logged in already.
  const enter = (options?: RequireLoginOptions) =>
    getString('access_token')
      ? navigation.navigate('Tab', { screen: 'Home' })
      : AuthHelper.requireLogin(options)
  const register = () => {
    trackEvent({ name: EventTypes.CLICK_REGISTER })
    enter({ requestRegister: true })
  }
  const logIn = () => {
    trackEvent({ name: EventTypes.CLICK_LOGIN })
    enter()
  }

  return (
    <View flex={1}>
      <SnapScroll
        ref={pager}
        style={{ flex: 1 }}
        snapOffsets={pages.map((_, pageIndex) => pageIndex * width)}
        onScrollEnd={offset => show(Math.round(offset / width))}
      >
        {pages.map(({ artwork }) => (
          <View key={artwork} width={width}>
            <ScrollView
              contentContainerStyle={{
                flexGrow: 1,
                justifyContent: 'center',
                paddingHorizontal: 20,
              }}
            >
              <ArtworkStateView type={artwork} />
            </ScrollView>
          </View>
        ))}
      </SnapScroll>
      <View flexDirection="row" flexJustifyContent="center" aria-hidden>
        {pages.map(({ type }, pageIndex) => (
          <View key={type} paddingX={4}>
            <Text
              size="display-medium"
              colorScheme="secondary"
              color={pageIndex === index ? 'cyan' : undefined}
            >
              •
            </Text>
          </View>
        ))}
      </View>
      <View height={132} padding={20} flexJustifyContent="flex-end">
        {index < pages.length - 1 ? (
          <Button
            variant="line"
            block
            icon="arrow-right"
            iconPosition="right"
            iconColor="cyan"
            onClick={turnPage}
          >
            Selanjutnya
          </Button>
        ) : (
          <Space direction="vertical" size={12}>
            <Button variant="primary" block onClick={register}>
              Buat Akun
            </Button>
            <Button variant="line" block onClick={logIn}>
              Sudah Punya Akun
            </Button>
          </Space>
        )}
      </View>
    </View>
  )
}

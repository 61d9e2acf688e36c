import type { ParamListBase, RouteProp } from '@react-navigation/native'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LazyViewWrapper } from '@/navigation/LazyViewWrapper'
import { useTranslation } from '@/shell/texts'
import { Track } from '@/tracking/layer'
import { colors, Text, useTheme } from '@/uikit'
import { screenAnimation } from '../transitions'
import { editorOptions } from '../writingHeaders'
import { getHeaderContainerStyle } from './header/getHeaderContainerStyle'
import { HeaderBackView } from './header/HeaderBackView'
import { HeaderRightView } from './header/HeaderRightView'
import { HeaderTitleView } from './header/HeaderTitleView'
import type { HeaderPartProps } from './header/headerProps'
import { getHeaderSlug, getHeaderType } from './header/headerType'

interface Screen {
  route: RouteProp<ParamListBase>
  navigation: StackNavigationProp<ParamListBase>
}

const screensFadingIn = ['Home', 'Search', 'SearchResult', 'FindResult']
const screensWithoutBorder = ['Home', 'MinistryReport']
const blackScreen = { opacity: 1, backgroundColor: colors.black }

/** The options for each screen of the classic stack. */
export function useScreenOptions() {
  const insets = useSafeAreaInsets()
  const theme = useTheme()
  const { t } = useTranslation()
  // Without `flex: 1`, in a browser the whole document would scroll, and lists wouldn't get their scroll position.
  const inset = { flex: 1, paddingTop: insets.top, paddingBottom: insets.bottom }

  return (screen: Screen): StackNavigationOptions => {
    const { route, navigation } = screen as Pick<HeaderPartProps, 'route' | 'navigation'>
    const isTab = route.name === 'Tab'
    const screenName = isTab ? (getFocusedRouteNameFromRoute(route) ?? 'Home') : route.name
    const withoutHeader = { headerShown: false, animation: screenAnimation } as const

    switch (screenName) {
      case 'ServerDown':
      case 'Maintenance':
        return withoutHeader
      case 'StoryEditor':
        return { ...withoutHeader, ...editorOptions }
      case 'ExternalBrowser':
        return { ...withoutHeader, cardStyle: inset }
      case 'DetailStoryImages':
      case 'QuickStoryImageLightbox':
      case 'Summary':
        // The page handles the system bars itself.
        return { ...withoutHeader, cardStyle: { flex: 1, ...blackScreen } }
      case 'DetailVideoStory':
      case 'InstantDetailVideoStory':
        return {
          ...withoutHeader,
          cardStyle: { ...inset, ...blackScreen, ...(isTab && { paddingBottom: 0 }) },
        }
    }

    const standard: StackNavigationOptions = {
      headerMode: 'screen',
      headerStyle: {
        backgroundColor: colors[theme.header.background],
        borderBottomColor: colors[theme.header.border],
        borderBottomWidth: screensWithoutBorder.includes(screenName) ? 0 : 1,
        elevation: 0,
        shadowOpacity: 0,
        height: insets.top + 54,
      },
      cardStyle: {
        flex: 1,
        backgroundColor: colors[theme.common.background.primary],
        paddingBottom: isTab ? 0 : insets.bottom,
      },
      animation: screenAnimation,
      ...(screensFadingIn.includes(screenName) && {
        cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
      }),
    }

    const type = getHeaderType(screenName)
    const partProps = { type, slug: getHeaderSlug(route.params), route, navigation }
    const from = { routeKey: route.key }
    const slots = getHeaderContainerStyle(screenName)
    return {
      ...standard,
      headerTitleAlign: screenName === 'WelcomeScreen' ? 'center' : undefined,
      headerTitle: () => (
        <Track part={from}>
          <LazyViewWrapper fallback={<Text>{t('common:loading', 'Sedang memuat')}</Text>}>
            <HeaderTitleView {...partProps} disableClickLogo={type === 'CHANNEL_ONBOARDING'} />
          </LazyViewWrapper>
        </Track>
      ),
      headerLeft: ({ onPress }) => (
        <Track part={from}>
          <LazyViewWrapper>
            <HeaderBackView {...partProps} onPress={onPress} />
          </LazyViewWrapper>
        </Track>
      ),
      headerRight: () => (
        <Track part={from}>
          <LazyViewWrapper>
            <HeaderRightView {...partProps} />
          </LazyViewWrapper>
        </Track>
      ),
      headerLeftContainerStyle: slots.left,
      headerTitleContainerStyle: slots.title,
      headerRightContainerStyle: slots.right,
    }
  }
}

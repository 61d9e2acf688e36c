import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ClassicTabRoutes } from '@/navigation/routes'
import { useTranslation } from '@/shell/texts'
import { colors, useTheme } from '@/uikit'
import { lazyPage } from '../lazyPage'
import { ScreenRegistry } from './ScreenRegistry'
import { getTabBarIcon } from './tabs/getTabBarIcon'
import { TabBarButton } from './tabs/TabBarButton'
import { getLabelName, iconNameRouteMap } from './tabs/tabs'

const Tab = createBottomTabNavigator<ClassicTabRoutes>()

const HomeTabScreen = lazyPage(() => import('@/features/home/pages/classic/HomeTab'))

/** Parameters that open the newest video story. */
const instantVideo = { id: '', query: '?type=Detail&size=10&cursorType=BEFORE' }

export function BottomTabs() {
  const { t } = useTranslation()
  const { common, bottomtab } = useTheme()

  return (
    <Tab.Navigator
      screenOptions={({ route, navigation }) => {
        const { routes, index } = navigation.getState()
        const currentScreenName = routes[index].name
        const isVideo = currentScreenName === 'InstantDetailVideoStory'
        const tintColor = {
          active: common.component.text,
          inactive: isVideo ? 'white' : bottomtab.inactiveIcon,
        } as const
        return {
          headerShown: false,
          tabBarStyle: {
            backgroundColor: isVideo ? colors.black : colors[common.background.primary],
            borderTopColor: colors[bottomtab.borderBottomColor],
          },
          tabBarActiveTintColor: colors.cyan,
          tabBarInactiveTintColor: isVideo ? colors.white : colors[bottomtab.inactiveText],
          tabBarButton: props => (
            <TabBarButton
              {...props}
              screenName={route.name}
              currentScreenName={currentScreenName}
            />
          ),
          tabBarIcon: getTabBarIcon({ iconName: iconNameRouteMap[route.name] ?? '', tintColor }),
          tabBarLabel: getLabelName(route.name, t),
        }
      }}
    >
      <Tab.Screen name="Home" component={HomeTabScreen} />
      <Tab.Screen name="Newest" component={ScreenRegistry.NewestStoryFeedScreen} />
      <Tab.Screen name="CollectionCatalogue" component={ScreenRegistry.CollectionCatalogueScreen} />
      <Tab.Screen
        name="InstantDetailVideoStory"
        component={ScreenRegistry.DetailVideoStoryScreen}
        initialParams={instantVideo}
      />
      <Tab.Screen name="Menu" component={ScreenRegistry.MenuScreen} />
    </Tab.Navigator>
  )
}

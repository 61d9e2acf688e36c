import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import LatestPage from '@/features/channels/pages/reimagined/LatestPage'
import ForYouPage from '@/features/home/pages/reimagined/ForYouPage'
import HomePage from '@/features/home/pages/reimagined/HomePage'
import MenuPage from '@/features/profile/pages/reimagined/MenuPage'
import type { DefaultTabRoutes } from '@/navigation/routes'
import { TabBarView } from '@/navigation/TabBarView'
import { startPage } from '../lazyPage'
import { headerOptions } from './headerOptions'

export const TabNavigator = createBottomTabNavigator({
  initialRouteName: 'Home',
  screenOptions: headerOptions,
  tabBar: props => <TabBarView {...props} />,
  screens: {
    Home: startPage(() => HomePage),
    ForYou: {
      screen: startPage(() => ForYouPage),
      options: { title: 'For You' },
    },
    Latest: startPage(() => LatestPage),
    Menu: startPage(() => MenuPage),
  } satisfies Record<keyof DefaultTabRoutes, unknown>,
})

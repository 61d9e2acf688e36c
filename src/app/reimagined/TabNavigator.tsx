import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { TabBarView } from '@/navigation/TabBarView'
import { lazyPage } from '../lazyPage'
import { headerOptions } from './headerOptions'

export const TabNavigator = createBottomTabNavigator({
  initialRouteName: 'Home',
  screenOptions: headerOptions,
  tabBar: props => <TabBarView {...props} />,
  screens: {
    Home: {
      screen: lazyPage(() => import('@/features/home/screens/HomePage')),
      linking: '',
    },
    ForYou: {
      screen: lazyPage(() => import('@/features/home/screens/ForYouPage')),
      linking: 'for-you',
      options: { title: 'For You' },
    },
    Latest: {
      screen: lazyPage(() => import('@/features/home/screens/LatestPage')),
      linking: { path: 'newest', alias: ['latest'] },
    },
    Menu: {
      screen: lazyPage(() => import('@/features/profile/pages/MenuPage')),
      linking: 'menu',
    },
  },
})

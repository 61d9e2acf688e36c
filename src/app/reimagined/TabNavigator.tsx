import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { lazyPage } from '../lazyPage'

export const TabNavigator = createBottomTabNavigator({
  initialRouteName: 'Home',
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

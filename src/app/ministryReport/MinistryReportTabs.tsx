import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { MinistryReportRoutes } from '@/navigation/routes'
import { lazyPage } from '../lazyPage'
import { MinistryReportTabBar } from './MinistryReportTabBar'

export const ministryReportScreens = {
  MinistryReportHomeScreen: lazyPage(
    () => import('@/features/widgets/pages/MinistryReportHomePage'),
  ),
  MinistryReportMethodologyScreen: lazyPage(
    () => import('@/features/widgets/pages/MinistryReportMethodologyPage'),
  ),
  MinistryReportAboutScreen: lazyPage(
    () => import('@/features/widgets/pages/MinistryReportAboutPage'),
  ),
  MinistryReportContactScreen: lazyPage(
    () => import('@/features/widgets/pages/MinistryReportContactPage'),
  ),
}

const Tab = createBottomTabNavigator<MinistryReportRoutes>()

export const MinistryReportTabs = () => (
  <Tab.Navigator
    tabBar={props => <MinistryReportTabBar {...props} />}
    screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
  >
    <Tab.Screen
      name="MinistryReportHome"
      component={ministryReportScreens.MinistryReportHomeScreen}
      options={{ title: 'Zudod Ozirozi' }}
    />
    <Tab.Screen
      name="MinistryReportMethodology"
      component={ministryReportScreens.MinistryReportMethodologyScreen}
      options={{ title: 'Methodology' }}
    />
    <Tab.Screen
      name="MinistryReportAbout"
      component={ministryReportScreens.MinistryReportAboutScreen}
      options={{ title: 'About' }}
    />
    <Tab.Screen
      name="MinistryReportContact"
      component={ministryReportScreens.MinistryReportContactScreen}
      options={{ title: 'Contact' }}
    />
  </Tab.Navigator>
)

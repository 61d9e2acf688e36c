import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { MinistryReportRoutes } from '@/navigation/routes'
import { ScreenRegistry } from './ScreenRegistry'
import { MinistryReportTabBar } from './tabs/MinistryReportTabBar'

const Tab = createBottomTabNavigator<MinistryReportRoutes>()

export const MinistryReportTabs = () => (
  <Tab.Navigator
    tabBar={props => <MinistryReportTabBar {...props} />}
    screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
  >
    <Tab.Screen
      name="MinistryReportHome"
      component={ScreenRegistry.MinistryReportHomeScreen}
      options={{ title: 'Zudod Ozirozi' }}
    />
    <Tab.Screen
      name="MinistryReportMethodology"
      component={ScreenRegistry.MinistryReportMethodologyScreen}
      options={{ title: 'Methodology' }}
    />
    <Tab.Screen
      name="MinistryReportAbout"
      component={ScreenRegistry.MinistryReportAboutScreen}
      options={{ title: 'About' }}
    />
    <Tab.Screen
      name="MinistryReportContact"
      component={ScreenRegistry.MinistryReportContactScreen}
      options={{ title: 'Contact' }}
    />
  </Tab.Navigator>
)

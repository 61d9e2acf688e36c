import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  NavigationContainer,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { ignoreClosedPages } from './ignoreClosedPages'

const { navigationRef } = RouteNavigationService
const Stack = createStackNavigator()
const Tab = createBottomTabNavigator()

function Page() {
  const navigation = useNavigation()
  const { name } = useRoute()
  const open = () => navigation.dispatch(StackActions.push(name === 'Home' ? 'Story' : 'Picture'))
  return (
    <>
      <Text onPress={open}>{`${name}: open`}</Text>
      <Text onPress={() => navigation.goBack()}>{`${name}: close`}</Text>
    </>
  )
}
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Page} />
  </Tab.Navigator>
)

test('two quick taps open a page once and close only that page', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={ignoreClosedPages} screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Tab" component={Tabs} />
        <Stack.Screen name="Story" component={Page} />
        <Stack.Screen name="Picture" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const tapTwice = (label: string) => {
    const link = screen.getByText(label)
    // Both arrive before React renders.
    act(() => {
      fireEvent.press(link)
      fireEvent.press(link)
    })
    return navigationRef.getRootState()?.routes.map(({ name }) => name)
  }
  expect(tapTwice('Home: open')).toEqual(['Tab', 'Story'])
  expect(tapTwice('Story: open')).toEqual(['Tab', 'Story', 'Picture'])
  expect(tapTwice('Picture: close')).toEqual(['Tab', 'Story'])
  expect(tapTwice('Story: close')).toEqual(['Tab'])
})

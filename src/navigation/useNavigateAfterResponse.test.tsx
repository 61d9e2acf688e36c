import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
  type StackActionType,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { useNavigateAfterResponse } from './useNavigateAfterResponse'

const Stack = createStackNavigator()
let navigateAfterResponse: (action: StackActionType) => void

function PhoneLogin() {
  navigateAfterResponse = useNavigateAfterResponse()
  return null
}

/** Opens these screens, the last one in front. `navigateAfterResponse` belongs to the screen "PhoneLogin". */
function open(...names: string[]) {
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={navigation} initialState={{ routes: names.map(name => ({ name })) }}>
      <Stack.Navigator>
        <Stack.Screen name="PhoneLogin" component={PhoneLogin} />
        {['Tab', 'Story', 'Login', 'Register', 'Push'].map(name => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  return navigation
}

test.each<[string, StackActionType, string]>([
  ['going back closes the steps in between', StackActions.popTo('Story'), 'Tab Story Push'],
  ['going back to a page that isn’t open', StackActions.popTo('Register'), 'Tab Story Login Push'],
  ['closing the page', StackActions.pop(), 'Tab Story Login Push'],
  ['the next step', StackActions.replace('Register'), 'Tab Story Login Register Push'],
  ['opening another page', StackActions.push('Register'), 'Tab Story Login PhoneLogin Push'],
])('navigation from a covered page: %s', (_way, action, left) => {
  const navigation = open('Tab', 'Story', 'Login', 'PhoneLogin', 'Push')
  const names = () => navigation.getRootState()?.routes.map(({ name }) => name) ?? []
  act(() => navigateAfterResponse(action))
  expect(names().join(' ')).toBe(left)
  // The page may have closed already when a second response arrives.
  if (!names().includes('PhoneLogin')) act(() => navigateAfterResponse(StackActions.popTo('Tab')))
  expect(names().join(' ')).toBe(left)
})

test('the focused page navigates', () => {
  const navigation = open('Tab', 'Story', 'Login', 'PhoneLogin')
  act(() => navigateAfterResponse(StackActions.popTo('Story')))
  expect(navigation.getCurrentRoute()?.name).toBe('Story')
})

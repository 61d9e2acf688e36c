import { createStackNavigator } from '@react-navigation/stack'
import { ignoreClosedPages } from '../ignoreClosedPages'
import { screenListeners } from '../transitions'
import { mainScreens } from './mainScreens'
import { useScreenOptions } from './useScreenOptions'

const Stack = createStackNavigator()

/** The classic interface's stack. Its first route opens the tabs or the selection of channels. */
export const Main = () => (
  <Stack.Navigator
    initialRouteName="InitialPage"
    screenOptions={useScreenOptions()}
    screenListeners={screenListeners}
    UNSTABLE_router={ignoreClosedPages}
  >
    {Object.entries(mainScreens).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
)

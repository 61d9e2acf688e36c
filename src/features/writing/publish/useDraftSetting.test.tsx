import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { closeEditor } from '../editor/leaveEditor'
import { createEditorStore } from '../editor/stores/createEditorStore'
import { StoryEditorContext } from '../editor/stores/StoryEditorContext'
import { useRedirectWithoutDraft } from './useDraftSetting'

const { navigationRef } = RouteNavigationService
const Stack = createStackNavigator()

let finishLoading = () => {}
function SlowPage() {
  const [isLoaded, setIsLoaded] = useState(false)
  finishLoading = () => setIsLoaded(true)
  return isLoaded && <Setting />
}
function Setting() {
  useRedirectWithoutDraft()
  return null
}

test.each([
  ['is replaced with the editor', false, ['Tab', 'StoryEditor', 'StoryEditor']],
  ['replaces no other page if the editor closes meanwhile', true, ['Tab']],
])('a setting that opens without a draft %s', (_title, closes, expected) => {
  const routes = ['Tab', 'StoryEditor', 'SelectMarkAsEditor'].map(name => ({ name }))
  render(
    <StoryEditorContext value={createEditorStore()}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes }}
        onUnhandledAction={() => {}}
      >
        <Stack.Navigator>
          <Stack.Screen name="Tab">{() => null}</Stack.Screen>
          <Stack.Screen name="StoryEditor">{() => null}</Stack.Screen>
          <Stack.Screen name="SelectMarkAsEditor" component={SlowPage} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoryEditorContext>,
  )
  if (closes) act(closeEditor)
  act(() => finishLoading())
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(expected)
})

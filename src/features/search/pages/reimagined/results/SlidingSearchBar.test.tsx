import { ApolloProvider } from '@apollo/client/react'
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SEARCH_HINT } from '@/features/search/reimagined/floating/SearchField'
import { SearchFloatingPortal } from '@/navigation/SearchFloatingPortal'
import { mockClient } from '@/testing/mockClient'
import { PortalProvider } from '@/uikit2'
import { SlidingSearchBar } from './SlidingSearchBar'

const Stack = createStackNavigator()

const Results = () => (
  <PortalProvider>
    <SearchFloatingPortal />
    <SlidingSearchBar ref={{ current: null }} keyword="kereta" onSearch={() => {}} />
  </PortalProvider>
)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

async function openResults() {
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <ApolloProvider client={mockClient({}).client}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'fade' }}>
          <Stack.Screen name="SearchResult" component={Results} />
          <Stack.Screen name="DetailStory">{() => <Text>Cerita</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  )
  await settle()
  return navigation
}

// Phones call `onLayout` when the field is already visible, and these tests never do.
test('the search field has the keyword as soon as it appears', async () => {
  await openResults()
  expect(screen.getByDisplayValue('kereta')).toBeTruthy()
})

test('after a story the search field appears only when the story has unmounted', async () => {
  const navigation = await openResults()
  const hidden = { includeHiddenElements: true }
  const getMounted = () => ({
    field: screen.queryByPlaceholderText(SEARCH_HINT, hidden) !== null,
    story: screen.queryByText('Cerita', hidden) !== null,
  })
  act(() => navigation.navigate('DetailStory'))
  await settle()
  expect(getMounted()).toEqual({ field: false, story: true })

  act(() => navigation.goBack())
  expect(getMounted()).toEqual({ field: false, story: true })
  await settle()
  expect(getMounted()).toEqual({ field: true, story: false })
})

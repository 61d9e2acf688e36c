import { ApolloProvider } from '@apollo/client/react'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import { RelatedStoriesView } from './RelatedStoriesView'

const Stack = createStackNavigator()

test('the cards stay while the story above them is refetched', async () => {
  const { client } = mockClient({
    findRelatedStories: {
      FindRelatedStories: { edges: [{ id: 's2', slug: 'surut', title: 'Banjir Surut' }] },
    },
  })
  const tree = (isStoryLoading: boolean) => (
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Story">
            {() => <RelatedStoriesView storyID="s1" index={1} forceLoading={isStoryLoading} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>
  )
  const { rerender } = render(tree(true))
  await act(async () => {})
  expect(screen.queryByText('Banjir Surut')).toBeNull()
  rerender(tree(false))
  await screen.findByText('Banjir Surut')
  rerender(tree(true))
  screen.getByText('Banjir Surut')
})

import { ApolloProvider } from '@apollo/client/react'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { Routes } from '@/navigation/routes'
import { mockClient } from '@/testing/mockClient'
import DetailStoryPage from './DetailStoryPage'

const Stack = createStackNavigator<Routes>()

function open(responses: Parameters<typeof mockClient>[0]) {
  const { client, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    ...responses,
  })
  render(
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="DetailStory"
            component={DetailStoryPage}
            initialParams={{ author: 'ani', slug: 'banjir' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  )
  return sent
}

test('a story whose text failed to load can be fetched again', async () => {
  const sent = open({
    findStorySimpleBySlug: { FindStoryBySlug: { id: 's1', slug: 'banjir', title: 'Banjir' } },
    findStoryBySlug: new Error('Server sedang penuh'),
  })
  fireEvent.press(await screen.findByText('Coba muat ulang'))
  await screen.findByText('Coba muat ulang')
  expect(sent.filter(({ name }) => name === 'findStoryBySlug')).toHaveLength(2)
})

test('an unknown story shows that it wasn’t found', async () => {
  open({
    findStorySimpleBySlug: { FindStoryBySlug: null },
    findStoryBySlug: { FindStoryBySlug: null },
  })
  expect(await screen.findByText('Maaf, halaman tidak ditemukan')).toBeTruthy()
})

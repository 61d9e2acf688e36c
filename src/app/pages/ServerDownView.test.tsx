import { NavigationContainer, useNavigation } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { serverDownOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { afterServerDownPage } from '@/navigation/afterServerDownPage'
import { TrackingRoot } from '@/tracking/layer'
import ServerDownPage from './ServerDownPage'

jest.mock('@/shell/InvariantView', () => ({
  InvariantView: ({ children }: { children: unknown }) => children,
}))

const Stack = createStackNavigator()
const { navigationRef } = RouteNavigationService
const screenName = () => navigationRef.getCurrentRoute()?.name

function Home() {
  const navigation = useNavigation()
  return <Text onPress={() => navigation.navigate('ServerDown' as never)}>Beranda</Text>
}

function open() {
  const send = jest.fn()
  render(
    <TrackingRoot send={send}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="ServerDown" component={ServerDownPage} />
          <Stack.Screen name="Story">{() => <Text>Cerita</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </TrackingRoot>,
  )
  fireEvent.press(screen.getByText('Beranda'))
  return send
}

const leave = () => act(() => navigationRef.goBack())
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => {
  jest.useFakeTimers()
  serverDownOperations.length = 0
})

test('the page stays open until the parked requests are sent again, the last one first', () => {
  const sent: string[] = []
  serverDownOperations.push(...['first', 'second', 'third'].map(name => () => sent.push(name)))
  open()
  leave()
  expect(screenName()).toBe('ServerDown')

  fireEvent.press(screen.getByText('Coba Lagi'))
  expect(sent).toEqual(['third', 'second', 'first'])
  expect(screen.getByText('Sedang memuat')).toBeTruthy()
  wait(2999)
  expect(screenName()).toBe('ServerDown')
  wait(1)
  expect(screenName()).toBe('Home')
})

test('a request that fails again keeps the page and enables the button', () => {
  open()
  fireEvent.press(screen.getByText('Coba Lagi'))
  wait(1000)
  serverDownOperations.push(() => {})
  wait(2000)
  expect(screenName()).toBe('ServerDown')
  expect(screen.getByText('Coba Lagi')).toBeTruthy()
})

test('a page opened above the server-down page stays, and going back skips the server-down page', () => {
  open()
  fireEvent.press(screen.getByText('Coba Lagi'))
  act(() => navigationRef.navigate('Story' as never))
  wait(3000)
  expect(screenName()).toBe('Story')
  leave()
  expect(screenName()).toBe('Home')
})

test('opening a tab waits until the server-down page can be closed', () => {
  serverDownOperations.push(() => {})
  open()
  const openTab = jest.fn()
  afterServerDownPage(openTab)
  leave()
  expect(openTab).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Coba Lagi'))
  wait(3000)
  expect(openTab).toHaveBeenCalledTimes(1)
  afterServerDownPage(openTab)
  expect(openTab).toHaveBeenCalledTimes(2)
})

test('without parked requests the reader can go back at once', () => {
  open()
  leave()
  expect(screenName()).toBe('Home')
})

test('the page and its social links send tracking events', () => {
  const send = open()
  expect(send).toHaveBeenCalledWith({ page: 'server-down' })
  fireEvent.press(screen.getByLabelText('btn-instagram'))
  expect(send).toHaveBeenLastCalledWith(
    expect.objectContaining({ name: 'click_social_media', context: { medium: 'instagram' } }),
  )
})

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crashReporter } from '@/platform/crashReporter'
import { lazyPage } from './lazyPage'

const Page = () => <Text>Histori</Text>

test('a page whose code could not be loaded has a button to try again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const exception = jest.spyOn(crashReporter, 'exception').mockImplementation(() => {})
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: Page })
  const Screen = lazyPage(load)
  render(
    <NavigationContext value={{} as never}>
      <NavigationRouteContext value={{ key: 'k', name: 'History' }}>
        <Text>Judul</Text>
        <Screen />
      </NavigationRouteContext>
    </NavigationContext>,
  )
  const retry = await screen.findByText('Coba muat ulang')
  expect(screen.getByText('Judul')).toBeVisible()
  expect(exception).toHaveBeenCalledWith(new Error('offline'), { level: 'error' })
  fireEvent.press(retry)
  expect(await screen.findByText('Histori')).toBeVisible()
  expect(load).toHaveBeenCalledTimes(2)
})

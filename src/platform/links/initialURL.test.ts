import { DeviceEventEmitter, Linking } from 'react-native'
import { links } from '.'

const start = (url: string | null) => jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url)

test("a recreated activity doesn't open the initial link again, but another start of the app does", async () => {
  start('lorvanta://ani/cerita')
  expect(await links.getInitialURL()).toBe('lorvanta://ani/cerita')
  expect(await links.getInitialURL()).toBe('lorvanta://ani/cerita')

  await links.forgetInitialURL()
  expect(await links.getInitialURL()).toBeNull()

  start('lorvanta://budi/cerita')
  expect(await links.getInitialURL()).toBe('lorvanta://budi/cerita')

  start('lorvanta://ani/cerita')
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(await links.getInitialURL()).toBe('lorvanta://ani/cerita')
})

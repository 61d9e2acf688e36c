// First, because it replaces the mocks of React Native's components.
import './realTouches'
import { Text, TouchableOpacity } from 'react-native'
import { LegacyNavigationLink } from '@/navigation/LegacyNavigationLink'
import { NavigationLink } from '@/navigation/NavigationLink'
import { Button, TouchShield } from '@/uikit'
import { clickWithScreenReader, renderOnPhone, touch } from './realTouches'

test.each([
  ['default', NavigationLink],
  ['classic', LegacyNavigationLink],
])('a finger and a screen reader each open a link within a text once (%s)', (_, Link) => {
  const press = jest.fn()
  renderOnPhone(
    <Text>
      Baca{' '}
      <Link component={Text} onPress={press}>
        <Text>
          cerita <Text>ini</Text>
        </Text>
      </Link>
    </Text>,
  )
  touch('ini')
  expect(press).toHaveBeenCalledTimes(1)
  clickWithScreenReader('ini')
  expect(press).toHaveBeenCalledTimes(2)
})

test('a touch on a disabled button in a card opens the card only without a `TouchShield`', () => {
  const openCard = jest.fn()
  renderOnPhone(
    <TouchableOpacity onPress={openCard}>
      <Button disabled>Ikuti</Button>
      <TouchShield>
        <Button disabled>Aktifkan</Button>
      </TouchShield>
    </TouchableOpacity>,
  )
  touch('Aktifkan')
  expect(openCard).not.toHaveBeenCalled()
  // If this fails, React Native stops the touch by itself, and `TouchShield` isn't needed any more.
  touch('Ikuti')
  expect(openCard).toHaveBeenCalledTimes(1)
})

import { Text } from 'react-native'
import { LegacyNavigationLink } from '@/navigation/LegacyNavigationLink'
import { NavigationLink } from '@/navigation/NavigationLink'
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

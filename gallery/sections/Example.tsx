/*
 * Renders one native text; its name has no group's prefix, so no group lists it.
 */
import { Text } from 'react-native'

export default function Example() {
  return <Text>Contoh</Text>
}

import { createStaticNavigation } from '@react-navigation/native'
import { RootStack } from './RootStack'

const Navigation = createStaticNavigation(RootStack)

export default function Route() {
  return <Navigation linking={{ prefixes: ['lorvanta://'], config: { initialRouteName: 'Tab' } }} />
}

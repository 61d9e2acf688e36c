import type { ParamListBase, RouteProp } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'

/** What every piece of a classic header is given. */
export interface HeaderPieceProps {
  type: string
  slug?: string
  route: RouteProp<ParamListBase>
  navigation: StackNavigationProp<ParamListBase>
}

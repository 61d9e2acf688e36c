import type { ParamListBase, RouteProp } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'

interface Props {
  isEditor: boolean
  navigation: StackNavigationProp<ParamListBase>
  route: RouteProp<ParamListBase>
}

export const TextEditorHeader = (_: Props) => null

import type { ParamListBase, RouteProp } from '@react-navigation/native'
import { UnbuiltPage } from '@/navigation/UnbuiltPage'

interface Props {
  /** The page also stands in the place of screens that ask for a login: then it never goes back. */
  shouldGoBack?: boolean
  route?: RouteProp<ParamListBase>
  onLoginSuccess?: () => void
}

export default function LoginPage(_: Props) {
  return <UnbuiltPage title="Masuk" />
}

import type { AnyRoute, StackNavigation } from '@/navigation/routes'

interface Props {
  isEditor: boolean
  navigation: StackNavigation
  route: AnyRoute
}

export const TextEditorHeader = (_: Props) => null

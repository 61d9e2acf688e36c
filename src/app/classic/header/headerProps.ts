import type { AnyRoute, StackNavigation } from '@/navigation/routes'

/** The props of all parts of a classic header. */
export interface HeaderPartProps {
  type: string
  slug?: string
  route: AnyRoute
  navigation: StackNavigation
}

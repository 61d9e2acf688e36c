import type { AnyRoute, StackNavigation } from '@/navigation/routes'

/** What every piece of a classic header is given. */
export interface HeaderPieceProps {
  type: string
  slug?: string
  route: AnyRoute
  navigation: StackNavigation
}

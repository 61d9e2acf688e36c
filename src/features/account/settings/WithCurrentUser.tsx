import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useMember } from '@/core/records/useMember'

/**
 * Passes the current user to a page of the settings. `AuthorizedViewWrapper` renders these pages only once the user has
 * loaded, so they need no loading state.
 */
export function WithCurrentUser({ children }: { children: (user: CurrentUser) => ReactNode }) {
  const { user } = useMember()
  return user && children(user)
}

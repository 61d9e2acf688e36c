import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useMember } from '@/core/records/useMember'

/** Passes the current user to a page of the settings. They have always loaded before such a page renders. */
export function WithReader({ children }: { children: (user: CurrentUser) => ReactNode }) {
  const { user } = useMember()
  return user && children(user)
}

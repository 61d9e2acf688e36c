import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useMember } from '@/core/records/useMember'

/** Hands a page of the settings its reader, who is known by the time that such a page is shown. */
export function WithReader({ children }: { children: (user: CurrentUser) => ReactNode }) {
  const { user } = useMember()
  return user && children(user)
}

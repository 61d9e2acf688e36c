import type { ReactNode } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'

export interface UnreadCounts {
  all: number
  story: number
  activity: number
}

const none: UnreadCounts = { all: 0, story: 0, activity: 0 }

interface Props {
  children: (counts: UnreadCounts, markRead: () => void, user?: CurrentUser | null) => ReactNode
}

export function NotificationHandler({ children }: Props) {
  const { data } = useFindCurrentUserQuery()
  return children(none, () => {}, data?.FindCurrentUser)
}

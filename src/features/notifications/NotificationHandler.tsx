import { type ReactNode, useEffect } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { appBadge } from '@/platform/appBadge'
import { markSectionRead } from './markSectionRead'
import type { NotificationFilter, Section } from './notificationSections'
import FindCurrentUserUnreadNotificationCountV2Query from './operations/FindCurrentUserUnreadNotificationCountV2Query'

interface UnreadCounts {
  all: number
  story: number
  activity: number
}

type MarkRead = (
  section: Section,
  filters: NotificationFilter,
  isChangeTab?: boolean,
  callback?: () => void,
) => void

interface Props {
  children: (counts: UnreadCounts, markRead: MarkRead, user?: CurrentUser | null) => ReactNode
}

const useUnreadCounts = plainHook(FindCurrentUserUnreadNotificationCountV2Query)

/** Fetches the unread counts on mount, and shows their total on the app's icon. */
export function NotificationHandler({ children }: Props) {
  const user = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true }).data?.FindCurrentUser
  const { data, client } = useUnreadCounts({
    skip: !user,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  const known = user ? data?.FindCurrentUserUnreadNotificationCountV2 : undefined
  const counts = { all: known?.all ?? 0, story: known?.story ?? 0, activity: known?.activity ?? 0 }
  useEffect(() => appBadge.set(counts.all), [counts.all])

  const markRead: MarkRead = (section, filters, isChangeTab, callback) => {
    if (!user) return
    // In the next frame, so that the result of the tap is rendered first.
    requestAnimationFrame(() =>
      markSectionRead(client, { section, filters, isChangeTab, callback }, 'ignore'),
    )
  }
  return children(counts, markRead, user)
}

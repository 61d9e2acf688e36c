import { useEffect, useEffectEvent, useRef, useState } from 'react'

export interface FetchedUser {
  id?: string | null
  username: string
  name: string
  avatar?: string | null
  info?: { isVerified?: boolean | null } | null
}

export type UserFetcher = (keyword: string) => Promise<readonly FetchedUser[]>

/** Whom the writer may mean by what stands after "@". A late answer to an earlier keyword is dropped. */
export function useMentionSuggestions(
  keyword: string | undefined,
  userFetcher: UserFetcher | undefined,
  onView: (() => void) | undefined,
) {
  const [users, setUsers] = useState<readonly FetchedUser[]>([])
  const [searched, setSearched] = useState('')
  if (keyword && keyword !== searched) setSearched(keyword)

  const search = useEffectEvent(async (name: string) => userFetcher?.(name))
  useEffect(() => {
    let isLatest = true
    search(searched).then(
      found => isLatest && found && setUsers(found),
      () => {}, // The composer's request layer tells the reader; the list stays as it was.
    )
    return () => {
      isLatest = false
    }
  }, [searched])

  const isShown = Boolean(keyword)
  const isSeen = useRef(false)
  const reportView = useEffectEvent(() => onView?.())
  useEffect(() => {
    if (!isShown || isSeen.current) return
    isSeen.current = true
    reportView()
  }, [isShown])

  return {
    users,
    isShown,
    /** One was chosen: the next search starts anew. */
    startAnew() {
      isSeen.current = false
      setSearched('')
    },
  }
}

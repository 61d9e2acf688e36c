import { useEffect, useEffectEvent, useRef, useState } from 'react'

export interface FetchedUser {
  id?: string | null
  username: string
  name: string
  avatar?: string | null
  info?: { isVerified?: boolean | null } | null
}

export type UserFetcher = (keyword: string) => Promise<readonly FetchedUser[]>

/** The users to suggest for the text after "@". A stale response for an earlier keyword is discarded. */
export function useMentionSuggestions(
  keyword: string | undefined,
  userFetcher: UserFetcher | undefined,
  onView: (() => void) | undefined,
) {
  const [users, setUsers] = useState<readonly FetchedUser[]>([])
  // A new object starts a new search, even for the same keyword.
  const [search, setSearch] = useState({ keyword: '' })
  const [finished, setFinished] = useState({ search, hasFailed: false })
  if (keyword && keyword !== search.keyword) setSearch({ keyword })

  const fetchUsers = useEffectEvent(async (name: string) => userFetcher?.(name))
  useEffect(() => {
    let isLatest = true
    fetchUsers(search.keyword).then(
      found => {
        if (!isLatest) return
        if (found) setUsers(found)
        setFinished({ search, hasFailed: false })
      },
      () => isLatest && setFinished({ search, hasFailed: true }),
    )
    return () => {
      isLatest = false
    }
  }, [search])

  const isShown = Boolean(keyword)
  const isSeen = useRef(false)
  const reportView = useEffectEvent(() => onView?.())
  useEffect(() => {
    if (!isShown || isSeen.current) return
    isSeen.current = true
    reportView()
  }, [isShown])

  return {
    /** The users of the last response, until the next one arrives. */
    users,
    isShown,
    isSearching: finished.search !== search,
    hasFailed: finished.hasFailed,
    retry: () => setSearch({ ...search }),
    /** Call after the reader has chosen a user. `onView` is then called again for the next list. */
    reset() {
      isSeen.current = false
      setSearch({ keyword: '' })
    },
  }
}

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
  // A new record is a new search, also for the same keyword.
  const [search, setSearch] = useState({ keyword: '' })
  const [answered, setAnswered] = useState({ search, hasFailed: false })
  if (keyword && keyword !== search.keyword) setSearch({ keyword })

  const fetchUsers = useEffectEvent(async (name: string) => userFetcher?.(name))
  useEffect(() => {
    let isLatest = true
    fetchUsers(search.keyword).then(
      found => {
        if (!isLatest) return
        if (found) setUsers(found)
        setAnswered({ search, hasFailed: false })
      },
      () => isLatest && setAnswered({ search, hasFailed: true }),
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
    /** Those of the last answer, until the next one is there. */
    users,
    isShown,
    isSearching: answered.search !== search,
    hasFailed: answered.hasFailed,
    retry: () => setSearch({ ...search }),
    /** One was chosen: the next search starts anew. */
    startAnew() {
      isSeen.current = false
      setSearch({ keyword: '' })
    },
  }
}

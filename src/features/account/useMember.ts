import { useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'

/**
 * The reader, for pages that only members see. Such a page hears of the session's end before the login
 * covers it: it keeps its reader, and with them what they had typed.
 */
export function useMember(options?: Parameters<typeof useFindCurrentUserQuery>[0]) {
  const { data, loading } = useFindCurrentUserQuery(options)
  const user = data?.FindCurrentUser
  const [member, setMember] = useState(user)
  if (user && user !== member) setMember(user)
  return { user: user ?? member, loading }
}

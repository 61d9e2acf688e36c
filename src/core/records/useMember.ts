import { useState } from 'react'
import { useFindCurrentUserQuery } from './FindCurrentUserQuery'

/**
 * The reader of what only members may fill in. When the session ends they stay known, and with them
 * what they had typed, until somebody else logs in. A login covers it meanwhile.
 */
export function useMember(options?: Parameters<typeof useFindCurrentUserQuery>[0]) {
  const { data, loading } = useFindCurrentUserQuery(options)
  const user = data?.FindCurrentUser
  const [member, setMember] = useState(user)
  if (user && user !== member) setMember(user)
  return { user: user ?? member, isSignedIn: Boolean(user), loading }
}

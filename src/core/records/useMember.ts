import { useState } from 'react'
import { useFindCurrentUserQuery } from './FindCurrentUserQuery'

/**
 * The signed-in user, for forms that only members can fill in. After the session has expired this still returns the
 * last user, so that the form stays mounted below the login page and keeps its text. If another user logs in, it
 * returns that user.
 */
export function useMember(options?: Parameters<typeof useFindCurrentUserQuery>[0]) {
  const { data, loading } = useFindCurrentUserQuery(options)
  const user = data?.FindCurrentUser
  const [member, setMember] = useState(user)
  if (user && user !== member) setMember(user)
  return { user: user ?? member, isSignedIn: Boolean(user), loading }
}

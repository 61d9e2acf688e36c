import { useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { isLoginInProgress } from '@/features/account/login/loginInProgress'
import { LoadingView } from '@/features/feed/LoadingView'
import { lazyComponent } from '@/navigation/lazyComponent'
import type { AnyRoute } from '@/navigation/routes'
import { Coverable } from '@/shell/Coverable'
import { ServerDown } from '@/shell/ServerDown'
import { useDispatcher } from '@/tracking/Dispatcher'
import { Track } from '@/tracking/layer'

const LoginPage = lazyComponent(
  async () => (await import('@/features/account/pages/LoginPage')).default,
)

/**
 * Renders its screen for signed-in readers, and the login page for guests. If a session expires, the screen stays
 * mounted behind the login page, so that typed text isn't lost. A logout unmounts the screen.
 */
export function AuthorizedViewWrapper({ children }: { children?: ReactNode }) {
  const route = useRoute<AnyRoute>()
  const [isChecking, setIsChecking] = useState(true)
  const [hasAccess, setHasAccess] = useState(false)
  const [ownerID, setOwnerID] = useState<string>()
  const { data, loading, error, refetch } = useFindCurrentUserQuery({
    notifyOnNetworkStatusChange: true,
    onCompleted({ FindCurrentUser }) {
      setIsChecking(false)
      if (FindCurrentUser) setHasAccess(true)
    },
  })

  // Every login and logout is dispatched to all screens in the stack that need a login.
  useDispatcher().setCallback(`authWrapperLogin:${route.key}`, (isLoggedIn: unknown = true) => {
    if (typeof isLoggedIn !== 'boolean') return
    if (isLoggedIn) setIsChecking(false)
    else setOwnerID(undefined)
    setHasAccess(isLoggedIn)
  })
  const userID = data?.FindCurrentUser?.id
  if (userID && userID !== ownerID) setOwnerID(userID)
  useEffect(() => {
    // After a login the callback above opens the screen. This is for a race: the login page appears, and then the
    // session is refreshed, so that `userID` changes without a login.
    if (!userID || isLoginInProgress()) return
    setIsChecking(false)
    setHasAccess(true)
  }, [userID])

  const getReplacement = () => {
    if (error && isChecking && !loading) return <ServerDown onRetry={refetch} />
    if (loading || isChecking) return <LoadingView />
    if (userID && hasAccess) return null
    return (
      <Track part={{ routeKey: route.key }}>
        <LoginPage shouldGoBack={false} route={route} onLoginSuccess={() => setIsChecking(true)} />
      </Track>
    )
  }
  return (
    <Coverable owner={ownerID} instead={getReplacement()} style={{ flex: 1 }}>
      {children}
    </Coverable>
  )
}

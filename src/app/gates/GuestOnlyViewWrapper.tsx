import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { type ReactNode, use, useEffect, useState } from 'react'
import { getString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { afterLogin } from '@/features/account/login/loginInProgress'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { paramsOf } from '@/navigation/routes'
import { useMailNotice } from './useMailNotice'

interface Props {
  /** If true, the wrapper doesn't go back after a login, because its screen navigates to the next one itself. */
  shouldStay?: boolean
  children?: ReactNode
}

/**
 * Renders its screen for guests only. Readers who are signed in already are sent to the home screen. After a login on
 * the screen itself, this goes back to the previous one.
 */
export function GuestOnlyViewWrapper({ shouldStay = false, children }: Props) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const params = paramsOf(useRoute())
  const { setPath } = use(DeepLinkingPathContext)
  const showMailNotice = useMailNotice()
  const { data, loading, error } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const user = data?.FindCurrentUser
  const [isHidden, setIsHidden] = useState(true)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these three values can open another page
  useEffect(() => {
    if (!user) {
      if (!loading) setIsHidden(false)
    } else if (isHidden || error) {
      if (isHidden) showMailNotice()
      setPath(typeof params?.query === 'string' ? `/?${params.query}` : '/')
    } else if (isFocused && !shouldStay && !getString('LOGIN_REF')) {
      // Waits for the end of the login, which may itself navigate to another page.
      void afterLogin(() => navigation.isFocused() && navigation.goBack())
    }
  }, [loading, user, isFocused])

  return isHidden || loading ? null : children
}

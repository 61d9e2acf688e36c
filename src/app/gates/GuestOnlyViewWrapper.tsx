import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { type ReactNode, use, useEffect, useState } from 'react'
import { getString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { afterLogin } from '@/features/account/login/loginUnderWay'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { paramsOf } from '@/navigation/routes'
import { useMailNotice } from './useMailNotice'

interface Props {
  /** Leaves the way on to the screen when the reader logs in on it. */
  shouldStay?: boolean
  children?: ReactNode
}

/** Shows its screen to readers who aren't logged in and sends all others home. */
export function GuestOnlyViewWrapper({ shouldStay = false, children }: Props) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const params = paramsOf(useRoute())
  const { setPath } = use(DeepLinkingPathContext)
  const tellOfMail = useMailNotice()
  const { data, loading, error } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const user = data?.FindCurrentUser
  const [isHidden, setIsHidden] = useState(true)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these three lead anywhere
  useEffect(() => {
    if (!user) {
      if (!loading) setIsHidden(false)
    } else if (isHidden || error) {
      if (isHidden) tellOfMail()
      setPath(typeof params?.query === 'string' ? `/?${params.query}` : '/')
    } else if (isFocused && !shouldStay && !getString('LOGIN_REF')) {
      // The login on the screen has yet to report itself, and may lead on.
      void afterLogin(() => navigation.isFocused() && navigation.goBack())
    }
  }, [loading, user, isFocused])

  return isHidden || loading ? null : children
}

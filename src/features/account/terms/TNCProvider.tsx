import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { TNCProviderHelper } from '@/core/data/TNCProviderHelper'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { lazyComponent } from '@/navigation/lazyComponent'
import { TNCContext } from './TNCContext'
import { useTNCSheetState } from './useTNCSheetState'

const TNCSheets = lazyComponent(async () => (await import('./TNCSheets')).TNCSheets)

/** Renders the terms sheet of the whole app, and opens it for a reader who has never seen the terms. */
export function TNCProvider({ children }: { children?: ReactNode }) {
  const [{ visible, type }, operations] = useTNCSheetState()
  const user = useFindCurrentUserQuery().data?.FindCurrentUser
  const userID = user?.id

  useEffect(() => {
    TNCProviderHelper.showTNCModal = operations.showTNCModal
    TNCProviderHelper.hideTNCModal = operations.hideTNCModal
  }, [operations])

  const showToNewReader = useEffectEvent(() => {
    if (user?.userTermsAndConditionsAgreement?.status === 'NOT_VIEWED') operations.showTNCModal()
  })
  useEffect(() => {
    if (userID) showToNewReader()
  }, [userID])

  return (
    <TNCContext value={operations}>
      {children}
      {type !== null && <TNCSheets visible={visible} type={type} operations={operations} />}
    </TNCContext>
  )
}

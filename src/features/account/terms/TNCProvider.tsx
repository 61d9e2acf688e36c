import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { TNCProviderHelper } from '@/core/data/TNCProviderHelper'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { lazyComponent } from '@/navigation/lazyComponent'
import { afterLogin } from '../login/loginInProgress'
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
    // A login also replays the action that it was needed for, and the server rejects that action until the reader agrees.
    // If the sheet opened before the rejection, a quick reader would agree too early: the action would be lost, and the
    // rejection would open the sheet again.
    if (userID) void afterLogin(() => showToNewReader())
  }, [userID])

  return (
    <TNCContext value={operations}>
      {children}
      {type !== null && <TNCSheets visible={visible} type={type} operations={operations} />}
    </TNCContext>
  )
}

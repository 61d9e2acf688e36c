import { type ReactNode, useEffect } from 'react'
import { backButton } from '@/platform/backButton'
import { openSheets } from '@/platform/bottomSheet/openSheets'
import { navigationStateEmitter } from './navigationStateEmitter'

/** Open sheets go with the screen, and Android's back button closes the topmost before it goes back. */
export function BottomSheetDismissOnNavigation({ children }: { children?: ReactNode }) {
  useEffect(() => {
    const stopFollowing = navigationStateEmitter.subscribe(openSheets.closeAll)
    const stopListening = backButton.onPress(openSheets.closeTopmost)
    return () => {
      stopFollowing()
      stopListening()
    }
  }, [])
  return children
}

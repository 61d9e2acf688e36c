import { type ReactNode, useEffect } from 'react'
import { backButton } from '@/platform/backButton'
import { openSheets } from '@/platform/bottomSheet/openSheets'
import { navigationStateEmitter } from './navigationStateEmitter'

/** Closes open sheets when the screen changes. Android's back button closes the topmost sheet before it goes back. */
export function BottomSheetDismissOnNavigation({ children }: { children?: ReactNode }) {
  useEffect(() => {
    const unsubscribe = navigationStateEmitter.subscribe(openSheets.closeAll)
    const removeBackListener = backButton.onPress(openSheets.closeTopmost)
    return () => {
      unsubscribe()
      removeBackListener()
    }
  }, [])
  return children
}

import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { DarkModeContext } from './DarkModeContext'

/** Where one black page follows another, the first may let go after the second has taken over. */
let blackPages = 0

/** For a page that is black in both themes, while it has the focus. */
export function useBlackStatusBar() {
  const isFocused = useIsFocused()
  const override = useEffectEvent(use(DarkModeContext).overrideStatusBar)
  useEffect(() => {
    if (!isFocused) return
    blackPages += 1
    override({ backgroundColor: '#000000', barStyle: 'light-content' })
    return () => {
      blackPages -= 1
      if (blackPages === 0) override(null)
    }
  }, [isFocused])
}

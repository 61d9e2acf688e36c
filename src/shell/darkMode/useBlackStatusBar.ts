import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { DarkModeContext } from './DarkModeContext'

/**
 * The number of focused black pages. A race: a black page opens another one, which sets the override, and only then the
 * first page loses the focus. Without this number it would remove the override of the second page.
 */
let blackPages = 0

/** For a page that is black in both themes. Applies while it is focused. */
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

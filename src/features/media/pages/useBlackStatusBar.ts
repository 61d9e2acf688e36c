import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { DarkModeContext } from '@/shell/darkMode/DarkModeContext'

/** For a page that is dark in every theme, while it has the focus. */
export function useBlackStatusBar() {
  const isFocused = useIsFocused()
  const override = useEffectEvent(use(DarkModeContext).overrideStatusBar)
  useEffect(() => {
    if (!isFocused) return
    override({ backgroundColor: '#000000', barStyle: 'light-content' })
    return () => override(null)
  }, [isFocused])
}

import { use, useEffect, useEffectEvent } from 'react'
import { DarkModeContext } from './DarkModeContext'

/** For a page that is black in both themes. */
export function useBlackStatusBar() {
  const { overrideStatusBar } = use(DarkModeContext)
  const override = useEffectEvent(overrideStatusBar)
  useEffect(() => {
    override({ backgroundColor: '#000000', barStyle: 'light-content' })
    return () => override(null)
  }, [])
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'

/**
 * Passes the page's focus to the tab's badge: the page counts new stories itself while it is focused, so the badge must
 * not.
 */
export function NewestTabFocusObserver() {
  const isFocused = useIsFocused()
  const { anyNewestStory, setAnyNewestStory, setIsFocused } = useNewestStoryIcon()
  const clearBadge = useEffectEvent(() => setAnyNewestStory(false))
  useEffect(() => {
    if (isFocused && anyNewestStory) clearBadge()
    setIsFocused(isFocused)
  }, [isFocused, anyNewestStory, setIsFocused])
  return null
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'

/**
 * Clears the badge of the page's tab while the page is focused. `setIsFocused` also stops the polling of the badge's
 * query for that time, because the page then counts new stories itself.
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

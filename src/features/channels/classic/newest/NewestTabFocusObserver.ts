import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'

/**
 * Passes the page's focus to the badge of its tab. While the page is focused, it counts new stories itself, and the
 * badge's query doesn't poll.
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

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'

/** The tab's badge watches for newer stories only while the page doesn't. */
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

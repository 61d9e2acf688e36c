import { useEffect, useState } from 'react'

const RIBBON_DELAY = 180_000
const BANNER_DURATION = 2000

/** Decides when the home offers to fetch newer content, and when it shows that this has loaded. */
export function useContentRibbon(isFocused: boolean) {
  /** While this is true, no success banner is shown: the first content doesn't replace any older content. */
  const [initialRender, setInitialRender] = useState(true)
  const [showNotificationRibbon, setShowNotificationRibbon] = useState(false)
  const [isHomepageRefreshed, setIsHomepageRefreshed] = useState(false)
  const [hasReloaded, setHasReloaded] = useState(false)
  const [reloadCount, setReloadCount] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each reload restarts the timer
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => {
      setInitialRender(false)
      setShowNotificationRibbon(true)
    }, RIBBON_DELAY)
    return () => clearTimeout(timer)
  }, [isFocused, reloadCount])

  useEffect(() => {
    if (!isHomepageRefreshed) return
    const timer = setTimeout(() => setIsHomepageRefreshed(false), BANNER_DURATION)
    return () => clearTimeout(timer)
  }, [isHomepageRefreshed])

  return {
    showNotificationRibbon,
    isHomepageRefreshed,
    showSuccessBanner: isHomepageRefreshed && !initialRender,
    /** To be called when the reader pulls to refresh. */
    endInitialRender: () => setInitialRender(false),
    /** To be called when the home reloads. */
    onReload() {
      setHasReloaded(true)
      setShowNotificationRibbon(false)
    },
    /** To be called when the headlines have loaded, which are the last part of a reload. */
    onHeadlinesLoaded() {
      if (!hasReloaded || showNotificationRibbon) return
      setIsHomepageRefreshed(true)
      setReloadCount(before => before + 1)
    },
  }
}

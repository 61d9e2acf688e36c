import { useEffect, useState } from 'react'

const RIBBON_DELAY = 180_000
const BANNER_DURATION = 2000

/** Decides when the home page shows `NewContentRibbon`, and when it shows `RefreshedBanner`. */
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
    /** Call after a pull-to-refresh. */
    endInitialRender: () => setInitialRender(false),
    /** Call when the home page starts to reload. */
    onReload() {
      setHasReloaded(true)
      setShowNotificationRibbon(false)
    },
    /** Call when the headlines have loaded. They are the last part of a reload. */
    onHeadlinesLoaded() {
      if (!hasReloaded || showNotificationRibbon) return
      setIsHomepageRefreshed(true)
      setReloadCount(before => before + 1)
    },
  }
}

import { useEffect, useState } from 'react'

const RIBBON_DELAY = 180_000
const BANNER_TIME = 2000

/** When the home offers to fetch newer contents, and when it tells that they have come. */
export function useContentRibbon(isFocused: boolean) {
  /** The contents that the home starts with are no news. */
  const [initialRender, setInitialRender] = useState(true)
  const [showNotificationRibbon, setShowNotificationRibbon] = useState(false)
  const [isHomepageRefreshed, setIsHomepageRefreshed] = useState(false)
  const [hasReloaded, setHasReloaded] = useState(false)
  const [round, setRound] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: every round waits anew
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => {
      setInitialRender(false)
      setShowNotificationRibbon(true)
    }, RIBBON_DELAY)
    return () => clearTimeout(timer)
  }, [isFocused, round])

  useEffect(() => {
    if (!isHomepageRefreshed) return
    const timer = setTimeout(() => setIsHomepageRefreshed(false), BANNER_TIME)
    return () => clearTimeout(timer)
  }, [isHomepageRefreshed])

  return {
    showNotificationRibbon,
    isHomepageRefreshed,
    showSuccessBanner: isHomepageRefreshed && !initialRender,
    /** The reader has asked for newer contents without waiting for the offer. */
    endInitialRender: () => setInitialRender(false),
    /** The home is being drawn with newer contents. */
    noteReload() {
      setHasReloaded(true)
      setShowNotificationRibbon(false)
    },
    /** The headlines, which come last, are there. */
    noteHeadlines() {
      if (!hasReloaded || showNotificationRibbon) return
      setIsHomepageRefreshed(true)
      setRound(before => before + 1)
    },
  }
}

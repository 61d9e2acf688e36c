import { useState } from 'react'

/**
 * How many stories at the top of the list to highlight: those that the ribbon has counted, once a refresh has loaded
 * them.
 */
export function useHighlight(firstStoryId: string | undefined) {
  const [expectedCount, setExpectedCount] = useState(0)
  const [isEnabled, setIsEnabled] = useState(false)
  const [knownFirstId, setKnownFirstId] = useState(firstStoryId)
  if (firstStoryId && firstStoryId !== knownFirstId) {
    setKnownFirstId(firstStoryId)
    if (knownFirstId) setIsEnabled(true)
  }

  return {
    count: isEnabled ? expectedCount : 0,
    setExpectedCount,
    /** No highlight until the first story changes. */
    hideUntilRefresh: () => setIsEnabled(false),
    clear() {
      setExpectedCount(0)
      setIsEnabled(false)
    },
  }
}

import { useState } from 'react'

/**
 * Returns how many new stories at the top of the list are highlighted: the number from `setExpectedCount`, once a
 * refresh has changed the first story.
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

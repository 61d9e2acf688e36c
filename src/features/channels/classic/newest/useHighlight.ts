import { useState } from 'react'

/**
 * `count` is how many new stories at the top of the list are highlighted. It is 0 until a refresh has changed the first
 * story, and then the number from `setExpectedCount`.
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
    /** Sets `count` to 0 until the first story changes again. */
    hideUntilRefresh: () => setIsEnabled(false),
    clear() {
      setExpectedCount(0)
      setIsEnabled(false)
    },
  }
}

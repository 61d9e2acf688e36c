import { useState } from 'react'

/**
 * How many stories at the top of the list to highlight: those that the ribbon has counted, once a refresh has loaded
 * them.
 */
export function useHighlight(firstStoryId: string | undefined) {
  const [expected, setExpected] = useState(0)
  const [isEnabled, setIsEnabled] = useState(false)
  const [knownFirstId, setKnownFirstId] = useState(firstStoryId)
  if (firstStoryId && firstStoryId !== knownFirstId) {
    setKnownFirstId(firstStoryId)
    if (knownFirstId) setIsEnabled(true)
  }

  return {
    count: isEnabled ? expected : 0,
    expect: setExpected,
    /** No highlight until the first story changes. */
    suspend: () => setIsEnabled(false),
    end() {
      setExpected(0)
      setIsEnabled(false)
    },
  }
}

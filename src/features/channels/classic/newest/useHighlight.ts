import { useState } from 'react'

/** Marks the stories that the ribbon has counted, once a reload has put them at the top. */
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
    /** Until another story stands at the top. */
    suspend: () => setIsEnabled(false),
    end() {
      setExpected(0)
      setIsEnabled(false)
    },
  }
}

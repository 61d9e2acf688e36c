import { useEffect, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useAppState } from '@/shell/useAppState'

const STORAGE_KEY = 'latestUpdatedTime'
const LIFETIME = 1_800_000

interface Reload {
  /** Milliseconds since the epoch, as a string. A new value remounts the home's lists. */
  latestUpdatedTime: string
  /** Whether the home must fetch its content instead of showing cached results. */
  shouldFetchFromNetwork: boolean
}

/** Stores when the home was last loaded. After half an hour, a start of the app or a return to it reloads the home. */
export function useHomeReload(onReload: () => void) {
  const [lastReload, setLastReload] = useState(readLastReload)
  const { latestUpdatedTime } = lastReload
  const reload = () => {
    setLastReload(createReload())
    onReload()
  }

  useAppState({
    onAppActive() {
      if (isOutdated(latestUpdatedTime)) reload()
    },
  })
  useEffect(() => setString(STORAGE_KEY, latestUpdatedTime), [latestUpdatedTime])

  return { ...lastReload, reload }
}

function readLastReload(): Reload {
  const latestUpdatedTime = getString(STORAGE_KEY)
  return isOutdated(latestUpdatedTime)
    ? createReload()
    : { latestUpdatedTime, shouldFetchFromNetwork: false }
}

const createReload = (): Reload => ({
  latestUpdatedTime: String(Date.now()),
  shouldFetchFromNetwork: true,
})

const isOutdated = (time: string) => Date.now() - (Number.parseInt(time, 10) || 0) >= LIFETIME

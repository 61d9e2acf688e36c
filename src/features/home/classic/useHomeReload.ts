import { useEffect, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useAppState } from '@/shell/useAppState'

const STORAGE_KEY = 'latestUpdatedTime'
const LIFETIME = 1_800_000

interface Reload {
  /** Milliseconds since the epoch, as a string. A new value remounts the lists of the home page. */
  latestUpdatedTime: string
  /** Whether the home page must fetch its content instead of showing cached results. */
  shouldFetchFromNetwork: boolean
}

/**
 * Stores the time of the home page's last load. If that was more than half an hour ago, the page reloads when the
 * reader starts the app or returns to it.
 */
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
  useEffect(() => {
    try {
      setString(STORAGE_KEY, latestUpdatedTime)
    } catch {
      // The phone's storage is full. The page then reloads at the next start.
    }
  }, [latestUpdatedTime])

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

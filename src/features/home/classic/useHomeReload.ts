import { useEffect, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useAppState } from '@/shell/useAppState'

const STORAGE_KEY = 'latestUpdatedTime'
const LIFETIME = 1_800_000

interface Reload {
  /** Milliseconds since the epoch, as a string. A new value remounts the home's lists. */
  latestUpdatedTime: string
  /** The results that the phone has stored are too old. */
  shouldFetchFromNetwork: boolean
}

/** Stores when the home was last loaded, also for the next start of the app, and reloads it after half an hour. */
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

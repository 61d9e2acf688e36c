import { useEffect, useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useAppState } from '@/shell/useAppState'

const STORAGE_KEY = 'latestUpdatedTime'
const LIFETIME = 1_800_000

interface Reload {
  /** Milliseconds since the epoch as text. A new one draws the home's lists anew. */
  latestUpdatedTime: string
  /** What the phone still has from the last time is too old. */
  shouldFetchFromNetwork: boolean
}

/** Remembers when the home was last loaded, over restarts too, and loads it again after half an hour. */
export function useHomeReload(onReload: () => void) {
  const [last, setLast] = useState(readLast)
  const { latestUpdatedTime } = last
  const reload = () => {
    setLast(startAfresh())
    onReload()
  }

  useAppState({
    onAppActive() {
      if (isOutdated(latestUpdatedTime)) reload()
    },
  })
  useEffect(() => setString(STORAGE_KEY, latestUpdatedTime), [latestUpdatedTime])

  return { ...last, reload }
}

function readLast(): Reload {
  const latestUpdatedTime = getString(STORAGE_KEY)
  return isOutdated(latestUpdatedTime)
    ? startAfresh()
    : { latestUpdatedTime, shouldFetchFromNetwork: false }
}

const startAfresh = (): Reload => ({
  latestUpdatedTime: String(Date.now()),
  shouldFetchFromNetwork: true,
})

const isOutdated = (time: string) => Date.now() - (Number.parseInt(time, 10) || 0) >= LIFETIME

import { use, useEffect, useEffectEvent } from 'react'
import { setString } from '@/core/data/store'
import {
  CollectionIconContext,
  LATEST_COLLECTION_STORAGE_KEY,
} from '@/navigation/CollectionIconContext'

/** Takes the dot off the premium tab when the tab is first opened. */
export function CollectionNotificationChecker() {
  const { anyNewCollection, latestCollection, setAnyNewCollection } = use(CollectionIconContext)
  const markAsSeen = useEffectEvent(() => {
    if (!anyNewCollection) return
    setAnyNewCollection(false)
    setString(LATEST_COLLECTION_STORAGE_KEY, latestCollection)
  })
  useEffect(() => markAsSeen(), [])
  return null
}

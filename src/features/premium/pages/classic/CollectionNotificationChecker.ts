import { useIsFocused } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { setString } from '@/core/data/store'
import {
  CollectionIconContext,
  LATEST_COLLECTION_STORAGE_KEY,
} from '@/navigation/CollectionIconContext'

/**
 * Removes the badge from the premium tab while the page is focused. After a deep link the badge can appear later than
 * the page.
 */
export function CollectionNotificationChecker() {
  const { anyNewCollection, latestCollection, setAnyNewCollection } = use(CollectionIconContext)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused || !anyNewCollection) return
    setAnyNewCollection(false)
    setString(LATEST_COLLECTION_STORAGE_KEY, latestCollection)
  }, [isFocused, anyNewCollection, latestCollection, setAnyNewCollection])
  return null
}

import { createContext, type ReactNode, useState } from 'react'

/** The storage key of the `latestCollection` that the reader has seen last. */
export const LATEST_COLLECTION_STORAGE_KEY = 'latest-collection'

interface CollectionIcon {
  anyNewCollection: boolean
  /** Identifies the newest collection and its last update. */
  latestCollection: string
  setAnyNewCollection: (anyNewCollection: boolean) => void
  setLatestCollection: (latestCollection: string) => void
}

export const CollectionIconContext = createContext<CollectionIcon>({
  anyNewCollection: false,
  latestCollection: '',
  setAnyNewCollection() {},
  setLatestCollection() {},
})

export function CollectionIconContextProvider({ children }: { children?: ReactNode }) {
  const [anyNewCollection, setAnyNewCollection] = useState(false)
  const [latestCollection, setLatestCollection] = useState('')
  return (
    <CollectionIconContext
      value={{ anyNewCollection, latestCollection, setAnyNewCollection, setLatestCollection }}
    >
      {children}
    </CollectionIconContext>
  )
}

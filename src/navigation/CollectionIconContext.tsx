import { createContext, type ReactNode, useState } from 'react'

/** Where the store keeps the marker of the newest collection that the reader has seen. */
export const LATEST_COLLECTION_STORAGE_KEY = 'latest-collection'

interface CollectionIcon {
  anyNewCollection: boolean
  /** Changes with every new or updated collection. */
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

import { createContext } from 'react'

/** False for content that is rendered before it is visible, so that its pictures don't delay those that are. */
export const MayLoadPictures = createContext(true)

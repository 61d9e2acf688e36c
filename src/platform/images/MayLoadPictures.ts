import { createContext } from 'react'

/** False for content that is rendered before it is visible, so that its pictures don't delay the visible ones. */
export const MayLoadPictures = createContext(true)

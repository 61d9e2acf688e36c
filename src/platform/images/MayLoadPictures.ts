import { createContext } from 'react'

/** False around what is drawn before it comes into view: its pictures leave the line to the others. */
export const MayLoadPictures = createContext(true)

import { createContext } from 'react'

/** The ids of a story's disturbing pictures, for blocks whose own data doesn't tell. */
export const VeiledImagesContext = createContext<ReadonlySet<string>>(new Set())

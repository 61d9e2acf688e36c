import { createContext } from 'react'

/** The ids of a story's disturbing pictures, for blocks whose stored data doesn't mark them. */
export const VeiledImagesContext = createContext<ReadonlySet<string>>(new Set())

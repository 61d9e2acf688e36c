import { createContext } from 'react'

/** The ids of a story's disturbing pictures, for blocks whose stored data doesn't mark them. */
export const BlurredImagesContext = createContext<ReadonlySet<string>>(new Set())

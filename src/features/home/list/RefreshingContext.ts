import { createContext } from 'react'

/** Whether the list around a row is being refreshed. */
export const RefreshingContext = createContext(false)

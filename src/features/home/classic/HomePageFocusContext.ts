import { createContext } from 'react'

/** What the classic home shows, for compartments that move by themselves while they are seen. */
export const HomePageFocusContext = createContext({
  isFocusHomePage: false,
  /** 0 for the For You feed, else the place of the channel, counted from 1. */
  tabIndex: 0,
})

import { createContext } from 'react'

/** Which tab of the classic home page is visible. Compartments on a hidden tab stop their slides and videos. */
export const HomePageFocusContext = createContext({
  isFocusHomePage: false,
  /** 0 for the For You feed, otherwise the position of the channel, counted from 1. */
  tabIndex: 0,
})

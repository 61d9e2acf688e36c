import { createContext } from 'react'

/** Which part of the classic home is visible, for compartments with an animation that runs only while they are. */
export const HomePageFocusContext = createContext({
  isFocusHomePage: false,
  /** 0 for the For You feed, otherwise the position of the channel, counted from 1. */
  tabIndex: 0,
})

export interface WindowSize {
  width: number
  height: number
}

/** `getWindowSize` and `useWindowSize` measure the app's frame, never the monitor around it. */

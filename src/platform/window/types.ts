/** `getWindowSize` and `useWindowSize` return the size of the app's frame, not of the screen around it. */
export interface WindowSize {
  width: number
  height: number
}

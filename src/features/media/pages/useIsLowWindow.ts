import { useWindowSize } from '@/platform/window'

/**
 * True in landscape and on a split screen. A page then has no room for an upright video, or for a picture with a text
 * below it.
 */
export function useIsLowWindow() {
  const { width, height } = useWindowSize()
  return height < 1.5 * width
}

import { device } from '@/platform/device'
import { startInteraction } from '@/shell/afterInteractions'

/** Named, since the navigator by itself changes screens without any movement in a browser. */
export const screenAnimation = device.systemName === 'ios' ? 'slide_from_right' : 'fade_from_right'

let endRunning = () => {}

/** Lets work that can wait do so until a screen change has ended. */
export const transitionListeners = {
  transitionStart() {
    endRunning()
    endRunning = startInteraction()
  },
  transitionEnd: () => endRunning(),
}

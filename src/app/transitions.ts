import { removeItem } from '@/core/data/store'
import { device } from '@/platform/device'
import { startInteraction } from '@/shell/afterInteractions'

/**
 * No animation in a browser that prefers reduced motion, such as that of the tests. Otherwise a test could press a
 * page that is still moving.
 */
const reducesMotion = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches
const defaultAnimation = device.systemName === 'ios' ? 'slide_from_right' : 'fade_from_right'

/** Set explicitly, because in a browser the navigator has no animation by default. */
export const screenAnimation = reducesMotion ? 'none' : defaultAnimation

let endRunning = () => {}

/** Delays the callbacks of `afterInteractions` until the screen transition has ended. */
const transitions = {
  transitionStart() {
    endRunning()
    endRunning = startInteraction()
  },
  transitionEnd: () => endRunning(),
}

/**
 * Leaving the login page discards the action that has opened it. This is done here, because the code of the page may
 * not have loaded yet.
 */
const login = { ...transitions, beforeRemove: () => removeItem('LOGIN_REF') }

/** The listeners for the screens of both interfaces. */
export const screenListeners = ({ route }: { route: { name: string } }) =>
  route.name === 'Login' ? login : transitions

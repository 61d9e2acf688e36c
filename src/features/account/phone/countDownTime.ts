import { getString, setString } from '@/core/data/store'

const DEFAULT_KEY = 'countDownKey'

export const getCountDownKey = (phone: string) => `countDown-verifyOTP-${phone}`

/** Locks the next request for a code; the lock outlives the page and the app. */
export function setInitialCountDownTime({
  countDownValueInMinutes = 1,
  localStorageKey = DEFAULT_KEY,
} = {}) {
  setString(localStorageKey, String(Date.now() + countDownValueInMinutes * 60_000))
}

/** Every number waits a minute between two codes. */
export const lockCode = (phone: string) =>
  setInitialCountDownTime({ localStorageKey: getCountDownKey(phone) })

/** The whole seconds that the lock still holds. */
export function getInitialCountDownTime(key: string) {
  const seconds = Math.ceil((Number(getString(key)) - Date.now()) / 1000)
  return Math.max(seconds || 0, 0)
}

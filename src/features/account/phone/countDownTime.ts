import { getString, setString } from '@/core/data/store'

const DEFAULT_KEY = 'countDownKey'

export const getCountDownKey = (phone: string) => `countDown-verifyOTP-${phone}`

/** Stores when the next code can be requested, so that the countdown continues after a restart of the app. */
export function setInitialCountDownTime({
  countDownValueInMinutes = 1,
  localStorageKey = DEFAULT_KEY,
} = {}) {
  setString(localStorageKey, String(Date.now() + countDownValueInMinutes * 60_000))
}

/** For each phone number a new code can be requested after a minute. */
export const startCodeCountdown = (phone: string) =>
  setInitialCountDownTime({ localStorageKey: getCountDownKey(phone) })

/** The seconds until the next code can be requested, rounded up. */
export function getInitialCountDownTime(key: string) {
  const seconds = Math.ceil((Number(getString(key)) - Date.now()) / 1000)
  return Math.max(seconds || 0, 0)
}

import { getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location'
import type { Location } from './types'

export * from './types'

export const location: Location = {
  async current({ timeout = 15000, maximumAge = 0, mayAskToSwitchOn = false } = {}) {
    const known = maximumAge > 0 ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null
    const locate = () => getCurrentPositionAsync({ mayShowUserSettingsDialog: mayAskToSwitchOn })
    const { coords } = known ?? (await within(timeout, locate()))
    const { latitude, longitude, accuracy } = coords
    return { latitude, longitude, accuracy: accuracy ?? undefined }
  },
}

function within<Result>(timeout: number, result: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout>
  const timeoutError = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The phone found no position in time')), timeout)
  })
  return Promise.race([result, timeoutError]).finally(() => clearTimeout(timer))
}

import { getItemFromStorage, getString, setString } from '@/core/data/store'
import { getStateFromPath, type PathOptions } from './getStateFromPath'

export interface PreferredChannel {
  channelID: string
  isActive: boolean
}

const PREFERRED_CHANNELS = 'preferredChannels'

type NavigationState = ReturnType<typeof getStateFromPath>
type Listener = (isFinished: boolean) => void

/**
 * Stores whether the reader has finished the onboarding, which begins with the choice of channels. If a link is opened
 * before the end of the onboarding, its route is stored here and opened afterwards.
 */
// biome-ignore lint/complexity/noStaticOnlyClass: callers use the class by its name
export class OnboardingStatusService {
  private static isFinishedOnboarding = false
  private static savedActionStateFromDeeplink: NavigationState
  private static readonly isFinishedOnboardingListener = new Set<Listener>()

  static setIsFinishedOnboarding(value: boolean) {
    for (const listener of OnboardingStatusService.isFinishedOnboardingListener) listener(value)
    OnboardingStatusService.isFinishedOnboarding = value
  }

  static removeIsFinishedOnboardingStatus() {
    setString(PREFERRED_CHANNELS, '')
  }

  static setOnboardingChannelPreference(list: PreferredChannel[]) {
    setString(PREFERRED_CHANNELS, JSON.stringify(list))
  }

  static hasChosenChannels() {
    return Boolean(getString(PREFERRED_CHANNELS))
  }

  static async setIsFinishedOnboardingStatusFromStorage() {
    const isFinished = Boolean(await getItemFromStorage(PREFERRED_CHANNELS))
    OnboardingStatusService.setIsFinishedOnboarding(isFinished)
    return isFinished
  }

  static getIsRequiredOnboarding() {
    return !OnboardingStatusService.isFinishedOnboarding
  }

  static saveActionStateFromDeeplink(path: string, options?: PathOptions) {
    if (!options) return
    const withTabsBeneath = { ...options, initialRouteName: 'Tab' }
    OnboardingStatusService.savedActionStateFromDeeplink = getStateFromPath(path, withTabsBeneath)
  }

  static getActionStateFromDeeplink() {
    return OnboardingStatusService.savedActionStateFromDeeplink
  }

  static removeActionStateFromDeeplink() {
    OnboardingStatusService.savedActionStateFromDeeplink = undefined
    OnboardingStatusService.setIsFinishedOnboarding(true)
  }

  static setIsFinishedStatusOnboardingListener(listener: Listener) {
    OnboardingStatusService.isFinishedOnboardingListener.add(listener)
  }

  static removeIsFinishedStatusOnboardingListener(listener: Listener) {
    OnboardingStatusService.isFinishedOnboardingListener.delete(listener)
  }
}

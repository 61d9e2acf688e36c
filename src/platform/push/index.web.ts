import { addTestTriggers, recordCall, resultOr } from '../browserTest'
import { createEmitter } from '../emitter'
import type { Push, PushNotification, PushSubscription } from './types'

export * from './types'

const taps = createEmitter<PushNotification>()
const changes = createEmitter<PushSubscription>()
let subscription: PushSubscription = {}

addTestTriggers('push', {
  tap: taps.emit,
  changeSubscription(next: PushSubscription) {
    subscription = next
    changes.emit(next)
  },
})

export const push: Push = {
  start: appId => recordCall('push', 'start', appId),
  canRequestPermission: async () => resultOr('push.canRequestPermission', false),
  async requestPermission(fallbackToSettings) {
    recordCall('push', 'requestPermission', fallbackToSettings)
    return resultOr('push.requestPermission', true)
  },
  permissionStatus: async () => resultOr('push.permissionStatus', 'granted'),
  optIn: () => recordCall('push', 'optIn'),
  setConsentGiven: isGiven => recordCall('push', 'setConsentGiven', isGiven),
  login: userId => recordCall('push', 'login', userId),
  logout: () => recordCall('push', 'logout'),
  subscription: async () => subscription,
  onSubscriptionChange: changes.on,
  onTap: taps.on,
}

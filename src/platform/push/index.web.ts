import { offerTriggers, record, resultOr } from '../browserTest'
import { createEmitter } from '../emitter'
import type { Push, PushNotification, PushSubscription } from './types'

export * from './types'

const taps = createEmitter<PushNotification>()
const changes = createEmitter<PushSubscription>()
let subscription: PushSubscription = {}

offerTriggers('push', {
  tap: taps.emit,
  changeSubscription(next: PushSubscription) {
    subscription = next
    changes.emit(next)
  },
})

export const push: Push = {
  start: appId => record('push', 'start', appId),
  canRequestPermission: async () => resultOr('push.canRequestPermission', false),
  async requestPermission(fallbackToSettings) {
    record('push', 'requestPermission', fallbackToSettings)
    return resultOr('push.requestPermission', true)
  },
  permissionStatus: async () => resultOr('push.permissionStatus', 'granted'),
  optIn: () => record('push', 'optIn'),
  setConsentGiven: isGiven => record('push', 'setConsentGiven', isGiven),
  login: userId => record('push', 'login', userId),
  logout: () => record('push', 'logout'),
  subscription: async () => subscription,
  onSubscriptionChange: changes.on,
  onTap: taps.on,
}

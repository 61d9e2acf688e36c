import { device } from '@/platform/device'
import { permissions } from '@/platform/permissions'
import { push } from '@/platform/push'

export async function checkPushNotificationPermission() {
  if (device.systemName === 'android') {
    if (await push.canRequestPermission()) await push.requestPermission(true)
    return
  }
  if ((await push.permissionStatus()) !== 'undetermined') return
  if (await push.requestPermission(false)) push.optIn()
}

let isTrackingAnswered = false

/** iOS asks readers whether the app may follow them; push consent goes with any answer. */
export async function checkTrackingStatusPermission() {
  if (device.systemName !== 'ios' || isTrackingAnswered) return
  const status = await permissions.check('tracking')
  const answer = status === 'denied' ? await permissions.request('tracking') : status
  if (answer === 'denied') return
  isTrackingAnswered = true
  push.setConsentGiven(true)
}

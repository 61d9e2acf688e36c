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

let hasSetConsent = false

/** Requests iOS's permission for tracking. The consent for push is set for every status except "denied". */
export async function checkTrackingStatusPermission() {
  if (device.systemName !== 'ios' || hasSetConsent) return
  const status = await permissions.check('tracking')
  const result = status === 'denied' ? await permissions.request('tracking') : status
  if (result === 'denied') return
  hasSetConsent = true
  push.setConsentGiven(true)
}

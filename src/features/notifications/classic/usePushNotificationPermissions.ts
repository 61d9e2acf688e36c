import { useRef } from 'react'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { useAppState } from '@/shell/useAppState'

/** By then the app has left the front, if the reader was led to the settings. */
const LEAVING_MS = 250

/** Asks whether notifications may be shown, and tells `onFinish` once for every question. */
export function usePushNotificationPermissions({
  onFinish,
}: {
  onFinish: (isGranted: boolean) => void
}) {
  const isInSettings = useRef(false)
  useAppState({
    async onAppActive() {
      if (!isInSettings.current) return
      isInSettings.current = false
      const isGranted = (await push.permissionStatus()) === 'granted'
      if (isGranted) push.optIn()
      onFinish(isGranted)
    },
  })

  return {
    async checkPushNotificationsPermission() {
      const isGranted = await push.requestPermission(true)
      if (isGranted || device.systemName !== 'ios') return onFinish(isGranted)
      // iOS says no at once, also when it goes on to open the settings.
      await new Promise(resolve => setTimeout(resolve, LEAVING_MS))
      if (appState.current() === 'active') onFinish(false)
      else isInSettings.current = true
    },
  }
}

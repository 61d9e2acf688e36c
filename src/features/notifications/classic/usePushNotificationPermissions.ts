import { useRef } from 'react'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { useAppState } from '@/shell/useAppState'

/** If `requestPermission` has opened the settings, the app is in the background after this time. */
const LEAVING_MS = 250

/** Requests the permission for notifications, and calls `onFinish` once for each request. */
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
      // iOS resolves to false at once, even if it then opens the settings.
      await new Promise(resolve => setTimeout(resolve, LEAVING_MS))
      if (appState.current() === 'active') onFinish(false)
      else isInSettings.current = true
    },
  }
}

import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { type PushNotification, push } from '@/platform/push'
import { blankTokens } from '@/tracking/blankTokens'
import { getPushPath } from './getPushPath'
import { useOpenFromOutside } from './useOpenFromOutside'

/** Opens the page of a tapped notification. Listens from the first render, for the tap that opened the app. */
export function OneSignalPushNotifInitiator({ children }: { children?: ReactNode }) {
  const open = useOpenFromOutside()

  const openTapped = useEffectEvent(({ additionalData }: PushNotification) => {
    const path = getPushPath(additionalData)
    const data = JSON.stringify(additionalData)
    const message = path
      ? `Notification redirect to ${JSON.stringify(path)} with raw data ${data}`
      : `Notification redirect failed with raw data ${data}`
    crashReporter.message(blankTokens(message), { level: 'info' })
    if (path) void open(path)
  })

  useEffect(() => push.onTap(notification => openTapped(notification)), [])
  return children
}

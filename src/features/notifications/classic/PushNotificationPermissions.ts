import type { ReactNode } from 'react'
import { usePushNotificationPermissions } from './usePushNotificationPermissions'

interface Props {
  onFinish: (isGranted: boolean) => void
  children: (permissions: ReturnType<typeof usePushNotificationPermissions>) => ReactNode
}

/** `usePushNotificationPermissions` as a component. Not used by the app itself. */
export function PushNotificationPermissions({ onFinish, children }: Props) {
  return children(usePushNotificationPermissions({ onFinish }))
}

import { type ReactNode, use, useEffect, useEffectEvent } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { crashReporter } from '@/platform/crashReporter'
import { links } from '@/platform/links'
import { type PushNotification, push } from '@/platform/push'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { blankTokens } from '@/tracking/blankTokens'
import { getPushPath } from './getPushPath'

/** Opens what a tapped notification is about. Listens from the first frame, for the tap that starts the app. */
export function OneSignalPushNotifInitiator({ children }: { children?: ReactNode }) {
  const { setPath } = use(DeepLinkingPathContext)
  const isReimagined = useFeature().isActive(FeatureFlagConstant.REIMAGINE)

  const openTapped = useEffectEvent(({ additionalData }: PushNotification) => {
    const path = getPushPath(additionalData)
    const data = JSON.stringify(additionalData)
    const message = path
      ? `Notification redirect to ${JSON.stringify(path)} with raw data ${data}`
      : `Notification redirect failed with raw data ${data}`
    crashReporter.message(blankTokens(message), { level: 'info' })
    if (!path) return
    setPath(path)
    if (isReimagined) openInApp(path)
  })

  useEffect(() => push.onTap(notification => openTapped(notification)), [])
  return children
}

/** Only the classic root opens the pending path; the other one takes the app's own addresses. */
async function openInApp(path: string) {
  await RouteNavigationService.getNavigationRef()
  links.openURL(`lorvanta://${path}`)
}

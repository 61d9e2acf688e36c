import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { attribution, type InstallConversion } from '@/platform/attribution'
import { device } from '@/platform/device'
import { settings } from '@/settings'
import type { Tracker } from '@/tracking/Tracker'
import { _handleOpenURL } from './DeepLinkingInitiator'
import { useOpenFromOutside } from './useOpenFromOutside'

/** Starts the attribution service and opens the links that it resolves. */
export function AppsFlyerInitiator({
  tracker,
  children,
}: {
  tracker: Tracker
  children?: ReactNode
}) {
  const openPath = useEffectEvent(useOpenFromOutside())
  useEffect(() => {
    const open = (url?: string) => url && _handleOpenURL({ url }, path => openPath(path))
    // The service can report an installation several times, but its link is opened only once.
    const stopInstalls = attribution.onInstallConversion(conversion => {
      const link = firstLink(conversion)
      if (link) stopInstalls()
      open(link)
    })
    const stopLinks = attribution.onDeepLink(({ data }) => open(data?.deep_link_value))
    start(tracker)
    return () => {
      stopInstalls()
      stopLinks()
    }
  }, [tracker])
  return children
}

async function start(tracker: Tracker) {
  const cookieId = await tracker.cache.getItem('web_tracker_cookieId').catch(() => null)
  await attribution.setCustomerUserId(cookieId ?? '').catch(() => {})
  attribution.start({
    devKey: settings.APPSFLYER_DEV_KEY,
    appId: device.systemName === 'ios' ? settings.PUBLIC_IOS_APP_ID : '',
  })
}

interface ConversionRecord {
  status?: string
  data?: { is_first_launch?: boolean | string; af_dp?: string }
}

/** The link that led the reader to install the app. Undefined after the first start. */
function firstLink({ data }: InstallConversion) {
  try {
    const record = JSON.parse(data) as ConversionRecord | null
    const isFirst = String(record?.data?.is_first_launch) === 'true'
    if (record?.status === 'success' && isFirst) return record.data?.af_dp
  } catch {
    // Invalid data contain no link.
  }
}

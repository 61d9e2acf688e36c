import { type ReactNode, useEffect } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { network } from '@/platform/network'
import { useAlert } from '@/shell/alerts/first'
import type { Alert } from '@/shell/alerts/useBanner'
import { t } from '@/shell/texts'

const PATIENCE_MS = 3000

/** Kept for the whole process, so that a remounted indicator knows what it still owes. */
let isDownBannerShown = false
let recheck: ReturnType<typeof setTimeout> | undefined
let wasLostInBackground = false

/** Tells the reader when the connection stays away and when it is back. */
export function ConnectionIndicator({
  isEmulator,
  children,
}: {
  isEmulator: boolean
  children?: ReactNode
}) {
  const { triggerAlert } = useAlert()

  useEffect(() => {
    // The simulator's reports can't be trusted.
    if (isEmulator && device.systemName === 'ios') return
    const report = (isConnected: boolean) => handleReport(isConnected, triggerAlert)
    const ask = async () => {
      const isConnected = await network.isConnected().catch(() => undefined)
      if (isConnected !== undefined) report(isConnected)
    }
    void ask()
    const stopReports = network.onChange(report)
    // Reports that came in the background were passed over.
    const stopStates = appState.onChange(state => state === 'active' && void ask())
    return () => {
      stopReports()
      stopStates()
    }
  }, [isEmulator, triggerAlert])

  return children
}

function handleReport(isConnected: boolean, triggerAlert: Alert['triggerAlert']) {
  if (appState.current() === 'background') {
    wasLostInBackground ||= !isConnected
    return
  }
  // What was on its way then is lost, even if the connection has long returned.
  if (wasLostInBackground) ConnectionIndicatorHelper.setConnectionStatus(false)
  wasLostInBackground = false
  if (isConnected) {
    clearTimeout(recheck)
    recheck = undefined
    if (isDownBannerShown) {
      isDownBannerShown = false
      triggerAlert({
        message: t('common:connection.up', 'Anda kembali tersambung'),
        variant: 'success',
        position: 'sticky',
      })
    }
  } else {
    recheck ??= setTimeout(checkAgain, PATIENCE_MS, triggerAlert)
  }
  // Requests that waited for the connection go out with this.
  ConnectionIndicatorHelper.setConnectionStatus(isConnected)
}

async function checkAgain(triggerAlert: Alert['triggerAlert']) {
  const isConnected = await network.isConnected().catch(() => undefined)
  recheck = undefined
  if (isConnected) return handleReport(true, triggerAlert)
  // No answer, or a report of the return came while the phone was asked.
  if (isConnected === undefined || ConnectionIndicatorHelper.isConnected) return
  isDownBannerShown = true
  triggerAlert({
    message: t('common:connection.down', 'Koneksi anda terputus'),
    variant: 'warn',
    position: 'fixed',
  })
}

import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { network } from '@/platform/network'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

const PATIENCE_MS = 3000

/** Kept for the whole process, so that a remounted indicator knows what it still owes. */
let isDownBannerShown = false
let recheck: ReturnType<typeof setTimeout> | undefined

/** Tells the reader when the connection stays away and when it is back. */
export function ConnectionIndicator({
  isEmulator,
  children,
}: {
  isEmulator: boolean
  children?: ReactNode
}) {
  const { triggerAlert } = useAlert()
  const isBlind = isEmulator && device.systemName === 'ios'

  const handleReport = useEffectEvent((isConnected: boolean) => {
    if (isBlind || appState.current() === 'background') return
    if (isConnected) {
      clearTimeout(recheck)
      recheck = undefined
      if (isDownBannerShown) showReturn()
    } else {
      recheck ??= setTimeout(() => checkAgain(), PATIENCE_MS)
    }
    // Requests that waited for the connection go out with this.
    ConnectionIndicatorHelper.setConnectionStatus(isConnected)
  })

  const checkAgain = useEffectEvent(async () => {
    const isConnected = await network.isConnected().catch(() => undefined)
    recheck = undefined
    if (isConnected) handleReport(true)
    else if (isConnected === false) showLoss()
  })

  const showLoss = () => {
    isDownBannerShown = true
    triggerAlert({
      message: t('common:connection.down', 'Koneksi anda terputus'),
      variant: 'warn',
      position: 'fixed',
    })
  }

  const showReturn = () => {
    isDownBannerShown = false
    triggerAlert({
      message: t('common:connection.up', 'Anda kembali tersambung'),
      variant: 'success',
      position: 'sticky',
    })
  }

  useEffect(() => {
    const ask = () => network.isConnected().then(handleReport, () => {})
    ask()
    const stopReports = network.onChange(isConnected => handleReport(isConnected))
    // Reports that came in the background were passed over.
    const stopStates = appState.onChange(state => state === 'active' && ask())
    return () => {
      stopReports()
      stopStates()
    }
  }, [])

  return children
}

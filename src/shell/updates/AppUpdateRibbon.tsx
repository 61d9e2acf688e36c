/*
 * Shows one ribbon at a time, chosen from two sources: the reminder state of the updater's
 * context, and the store's download events collected by `useDownload`. A due reminder comes first,
 * then a finished download, then a running one. Pressing update goes through the context to the
 * store, whose events later bring up the progress and the button to install. Without a surrounding
 * `AppVersionUpdater` the context's defaults apply, so no reminder appears, but downloads are
 * still shown.
 */
import { type ComponentProps, type ReactNode, use, useEffect, useState } from 'react'
import { inAppUpdates } from '@/platform/inAppUpdates'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Alert, Button, Icon, Text, View } from '@/uikit'
import { AppVersionUpdaterContext } from './AppVersionUpdater'

/** Offers a new version of the app, shows the download's progress, and offers to install it. */
export function AppUpdateRibbon({ forceHide }: { forceHide?: boolean }) {
  const { showReminder, dismissReminder, updateApp } = use(AppVersionUpdaterContext)
  const { trackEvent } = useTracking()
  const { percentage, isDownloaded, closeProgress, install } = useDownload()

  // `trackEvent` has to keep its identity between renders, or the view would be reported again
  // while the reminder is due.
  useEffect(() => {
    if (showReminder) trackEvent({ name: EventTypes.VIEW_UPDATE_RIBBON })
  }, [showReminder, trackEvent])

  const update = () => {
    trackEvent({ name: EventTypes.CLICK_UPDATE_RIBBON })
    updateApp()
  }
  const close = () => {
    trackEvent({ name: EventTypes.CLICK_CLOSE_UPDATE_RIBBON })
    dismissReminder()
  }

  // With `forceHide` the code falls through to the download states below, so a screen that hides
  // the reminder still shows the progress.
  if (showReminder && !forceHide) {
    // The three ribbons have different keys, so React mounts a new `Alert` when the state changes
    // instead of reusing the old one, and the slide-in animation belongs to the new ribbon.
    return (
      <Ribbon key="reminder" variant="other">
        <View flex={1}>
          <Button variant="text" onClick={update}>
            <Text size="micro" fontWeight="bold" color="white" textAlign="center">
              Versi baru siap dicoba. Yuk!
            </Text>
          </Button>
        </View>
        <View flexDirection="row" flexAlignItems="center">
          <Button variant="primary" size="small" onClick={update}>
            Update
          </Button>
          <Button variant="text" size="small" accessibilityLabel="Tutup" onClick={close}>
            <Icon name="close" size="x-small" tintColor="white" />
          </Button>
        </View>
      </Ribbon>
    )
  }
  if (isDownloaded) {
    return (
      <Ribbon key="downloaded" variant="success">
        <Message text="Perbarui telah selesai" />
        <Button variant="default" size="small" onClick={install}>
          Terapkan
        </Button>
      </Ribbon>
    )
  }
  // Null means that no progress has arrived yet, that the reader has closed the ribbon, or that
  // the download is finished.
  if (percentage === null) return null
  return (
    <Ribbon key="progress" variant="info">
      <Message text={`Sedang memperbarui ${Math.min(100, Math.floor(percentage))}%`} />
      <Button variant="default" size="small" onClick={closeProgress}>
        Tutup
      </Button>
    </Ribbon>
  )
}

/** The progress of the store's download, which runs in the background. */
function useDownload() {
  // Null until the first progress above 0.
  const [percentage, setPercentage] = useState<number | null>(null)
  // Kept apart from the percentage, because further progress events would otherwise bring a closed
  // ribbon back. It doesn't affect `isDownloaded`, so the offer to install still appears after
  // closing.
  const [isClosed, setIsClosed] = useState(false)
  const [isDownloaded, setIsDownloaded] = useState(false)
  // Progress of 0 is ignored, so the ribbon doesn't appear before something has been downloaded.
  // The effect returns what `onDownload` returns, which React calls on unmount to end the
  // subscription.
  useEffect(() => inAppUpdates.onDownload(part => part > 0 && setPercentage(part)), [])
  useEffect(
    () =>
      inAppUpdates.onDownloaded(() => {
        // Without this reset the progress ribbon would come back as soon as `install` clears
        // `isDownloaded`.
        setPercentage(null)
        setIsDownloaded(true)
      }),
    [],
  )
  return {
    percentage: isClosed ? null : percentage,
    isDownloaded,
    closeProgress: () => setIsClosed(true),
    install() {
      // The ribbon disappears at once and doesn't wait for the store. A rejected `complete` is
      // ignored and doesn't bring it back.
      setIsDownloaded(false)
      inAppUpdates.complete().catch(() => {})
    },
  }
}

function Ribbon({
  variant,
  children,
}: Pick<ComponentProps<typeof Alert>, 'variant'> & { children: ReactNode }) {
  return (
    <Alert variant={variant} animation="slideInUp" textAlign="center" hideCloseIcon>
      <View flexDirection="row" flexAlignItems="center" flexJustifyContent="space-between">
        {children}
      </View>
    </Alert>
  )
}

const Message = ({ text }: { text: string }) => (
  <View flex={1} paddingX={6}>
    <Text size="micro" fontWeight="bold" color="white" textAlign="center">
      {text}
    </Text>
  </View>
)

import { useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useRouteParams } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { allowExternalWritePermission } from '@/shell/sharedUtils/allowExternalWritePermission'
import { getCurrentDate } from '@/shell/sharedUtils/dates'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Button, Separator, View } from '@/uikit'
import { useFindUserTermsAndConditionsAgreementByIDQuery } from '../operations/FindUserTermsAndConditionsAgreementByIDQuery'
import { DownloadSuccessSheet } from '../terms/DownloadSuccessSheet'
import { DownloadTNCAgreementRenderer } from '../terms/DownloadTNCAgreementRenderer'
import { downloadAgreement } from '../terms/downloadAgreement'

export default function DownloadTNCAgreementPage() {
  const { id } = useRouteParams<'DownloadTermsAndConditionAgreement'>()
  const { triggerAlert } = useAlert()
  const tracker = useTrackerConsumer()
  const { trackEvent } = useTracking(
    { page: PageTypes.DOWNLOAD_AGREEMENT },
    { dispatchOnMount: true },
  )
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const record = useFindUserTermsAndConditionsAgreementByIDQuery({
    variables: { id },
    notifyOnNetworkStatusChange: true,
  })
  const [day] = useState(() => getCurrentDate('dd-MMMM-yyyy'))
  /** In percent; null while no download runs. */
  const [progress, setProgress] = useState<number | null>(null)
  const [savedFile, setSavedFile] = useState<string>()
  const agreement = record.data?.FindUserTermsAndConditionsAgreementByID
  const loading = reader.loading || record.loading
  const isBusy = loading || progress !== null

  const download = async () => {
    trackEvent({ name: EventTypes.CLICK_DOWNLOAD })
    if (!(await allowExternalWritePermission()) || !agreement) return
    setProgress(0)
    // A progress event after the end of the download must not disable the button again.
    const updateProgress = (fraction: number) =>
      setProgress(current => (current === null ? current : Math.round(fraction * 100)))
    try {
      setSavedFile(await downloadAgreement(agreement.id, day, tracker, updateProgress))
      triggerAlert({ message: 'Download Success', variant: 'success', position: 'sticky' })
    } catch (failure) {
      const reason = failure instanceof Error ? failure.message : 'Unknown Error'
      triggerAlert({ message: `Download Failed: ${reason}`, variant: 'danger', position: 'sticky' })
    }
    setProgress(null)
  }

  return (
    <View flex={1}>
      <View flex={1} paddingX={20}>
        <DownloadTNCAgreementRenderer
          loading={loading}
          userAgreement={agreement}
          user={reader.data?.FindCurrentUser}
          onRetry={() => Promise.allSettled([reader.refetch(), record.refetch()])}
        />
      </View>
      <Separator />
      <View paddingX={20} paddingY={16}>
        <Button variant="primary" block disabled={isBusy} onClick={download}>
          {isBusy ? `${progress ?? 0}%` : 'Unduh'}
        </Button>
      </View>
      <DownloadSuccessSheet uri={savedFile} onClose={() => setSavedFile(undefined)} />
    </View>
  )
}

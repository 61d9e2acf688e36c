import { LoadingView } from '@/features/feed/LoadingView'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { useIsCurrentUserEligibleToDeleteAccountQuery } from '../operations/IsCurrentUserEligibleToDeleteAccountQuery'
import { DeleteAccountBlocker } from '../settings/deletion/DeleteAccountBlocker'
import { DeleteReasonForm } from '../settings/deletion/DeleteReasonForm'

export default function UserDeleteAccountPage() {
  // Not from the cache: a missing email prevents the deletion, and the reader may just have added one.
  const { data, loading, error, refetch } = useIsCurrentUserEligibleToDeleteAccountQuery({
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  })
  if (loading) return <LoadingView loadingText={t('common:loading', 'Sedang memuat')} />
  if (error) return <ServerDown onRetry={refetch} />
  return data?.IsCurrentUserEligibleToDeleteAccount ? (
    <DeleteReasonForm />
  ) : (
    <DeleteAccountBlocker />
  )
}

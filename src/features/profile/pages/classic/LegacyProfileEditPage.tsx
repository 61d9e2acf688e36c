import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { LoadingView } from '@/features/feed/LoadingView'
import { useRouteParams } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { ServerDown } from '@/shell/ServerDown'
import { ProfileEditView } from '../edit/ProfileEditView'

export default function LegacyProfileEditPage() {
  const params = useRouteParams<'ProfileEdit'>()
  const alert = useAlert()
  const { data, error, refetch } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const user = data?.FindCurrentUser
  if (!user) return error ? <ServerDown onRetry={() => refetch()} /> : <LoadingView />
  return <ProfileEditView key={user.id} userData={user} alert={alert} params={params} />
}

import { useMember } from '@/core/records/useMember'
import { useRouteParams } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { ProfileEditView } from '../edit/ProfileEditView'

export default function LegacyProfileEditPage() {
  const params = useRouteParams<'ProfileEdit'>()
  const alert = useAlert()
  const { user } = useMember()
  return user && <ProfileEditView userData={user} alert={alert} params={params} />
}

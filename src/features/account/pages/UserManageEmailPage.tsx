import { t } from '@/shell/texts'
import { FormWrapper } from '../login/FormWrapper'
import { ManageEmailForm } from '../settings/ManageEmailForm'
import { WithCurrentUser } from '../settings/WithCurrentUser'

export default function UserManageEmailPage() {
  return (
    <WithCurrentUser>
      {user => (
        <FormWrapper desc={t('profile:verify-email.page.desc')}>
          <ManageEmailForm key={String(user.emailVerified)} user={user} />
        </FormWrapper>
      )}
    </WithCurrentUser>
  )
}

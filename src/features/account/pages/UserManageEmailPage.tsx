import { t } from '@/shell/texts'
import { FormWrapper } from '../login/FormWrapper'
import { ManageEmailForm } from '../settings/ManageEmailForm'
import { WithReader } from '../settings/WithReader'

export default function UserManageEmailPage() {
  return (
    <WithReader>
      {user => (
        <FormWrapper desc={t('profile:verify-email.page.desc')}>
          <ManageEmailForm key={String(user.emailVerified)} user={user} />
        </FormWrapper>
      )}
    </WithReader>
  )
}

import { useRoute } from '@react-navigation/native'
import { readPasswordLink } from '@/features/account/email/readPasswordLink'
import { paramsOf } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

/**
 * For screens that signed-in readers can't open. A link in a mail to such a screen would seem to do nothing, so this
 * shows a message that they have to log out first. Invitations have their own message.
 */
export function useMailNotice() {
  const { query } = paramsOf(useRoute())
  const { triggerAlert } = useAlert()
  return () => {
    if (readPasswordLink(query)?.flow !== 'REGULAR_FLOW') return
    const message = t('notification:logout-and-click-link-on-email')
    triggerAlert({ message, variant: 'info', position: 'sticky' })
  }
}

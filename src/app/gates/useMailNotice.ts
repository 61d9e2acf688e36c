import { useRoute } from '@react-navigation/native'
import { readPasswordLink } from '@/features/account/email/readPasswordLink'
import { paramsOf } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

/**
 * For screens that signed-in readers can't open. If the link of a registration mail has opened the screen, the returned
 * function shows a message that they have to log out first. Otherwise the link would seem to do nothing. For the link
 * of an invitation `InvitationCheck` shows the message.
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

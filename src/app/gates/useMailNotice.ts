import { useRoute } from '@react-navigation/native'
import { readPasswordLink } from '@/features/account/email/readPasswordLink'
import { paramsOf } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'

/**
 * For screens that members can't open. A mail's link to one would seem dead to them, so they are told
 * what it needs. (An invitation has a notice of its own.)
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

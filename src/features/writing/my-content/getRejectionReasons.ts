import type { StoryPublicationSubmission } from '@/core/data/types'
import { t } from '@/shell/texts'
import { composeSubmissionVerdictCopy } from './composeSubmissionVerdictCopy'

/** The reason that has no words of its own: the moderator writes them as a remark. */
const OTHER_REASON_ID = '40'

/** One line for each reason. A rejection that lists none is explained by its verdict. */
export function getRejectionReasons({
  rejectReasons,
  remark,
  verdict,
}: StoryPublicationSubmission) {
  const reasons = (rejectReasons ?? []).map(({ id, description }) =>
    id === OTHER_REASON_ID ? remark : description,
  )
  if (reasons.length > 0) return reasons.map(reason => `• ${reason ?? ''}`)
  const reason =
    verdict === 'REJECTED_OTHER' ? remark : composeSubmissionVerdictCopy(t).get(verdict)
  return reason ? [`• ${reason}`] : []
}

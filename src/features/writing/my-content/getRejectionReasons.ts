import type { StoryPublicationSubmission } from '@/core/data/types'
import { t } from '@/shell/texts'
import { composeSubmissionVerdictCopy } from './composeSubmissionVerdictCopy'

/** The id of the reason "other". The moderator's `remark` is shown in place of this reason's description. */
const OTHER_REASON_ID = '40'

/** Returns one line for each reason, or the text of the verdict if there are no reasons. */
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

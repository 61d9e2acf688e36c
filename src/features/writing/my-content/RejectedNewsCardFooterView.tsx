import { useState } from 'react'
import type { StoryPublicationSubmission } from '@/core/data/types'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Text, View } from '@/uikit'
import { getRejectionReasons } from './getRejectionReasons'

const SHOWN_AT_FIRST = 3

export function RejectedNewsCardFooterView({
  submission,
}: {
  submission: StoryPublicationSubmission
}) {
  const { trackEvent } = useTracking({
    context: { tab: 'ditolak', load_more_type: 'rejected_reason' },
  })
  const [isExpanded, setIsExpanded] = useState(false)
  if (submission.status !== 'REJECTED' || !submission.draft || !submission.verdict) return null

  const reasons = getRejectionReasons(submission)
  const toggle = () => {
    trackEvent({ name: isExpanded ? EventTypes.CLICK_SEE_LESS : EventTypes.CLICK_SEE_MORE })
    setIsExpanded(!isExpanded)
  }
  return (
    <View
      marginX={16}
      marginBottom={16}
      padding={12}
      borderRadius={6}
      backgroundColor="orangeLightest"
      style={{ gap: 4 }}
    >
      <Text size="small" fontWeight="bold" color="orangeDark">
        {t('common:rejected-reason', 'Alasan ditolak')}
      </Text>
      {reasons.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map(reason => (
        <Text key={reason} size="small" color="orangeDark">
          {reason}
        </Text>
      ))}
      {reasons.length > SHOWN_AT_FIRST && (
        <Button variant="text" size="small" noPadding onClick={toggle}>
          <Text size="small" fontWeight="bold" color="orangeDarkest">
            {isExpanded
              ? t('common:hide-some', 'Sembunyikan Sebagian')
              : t('common:show-all', 'Tampilkan Semua')}
          </Text>
        </Button>
      )}
    </View>
  )
}

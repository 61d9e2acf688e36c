import { useState } from 'react'
import { StoryPublicationSubmissionStatus } from '@/core/data/schemaTypes'
import type { SimpleDraft, StoryMini } from '@/core/data/types'
import { useStackNavigation } from '@/navigation/routes'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { formatDate, NewsCardFooter, useRelativeTimeText } from '@/uikit'
import { useFindLatestStoryPublicationSubmissionByDraftStoryIDQuery } from '../operations/FindLatestStoryPublicationSubmissionByDraftStoryIDQuery'
import { DeleteDraftModal } from './DeleteDraftModal'

interface Props {
  draft: SimpleDraft | StoryMini
  /** By default the status of the draft's latest submission. */
  draftStatus?: string | null
}

const config = new Set(['DRAFT CONTENT'])
const actions = new Set(['EDIT', 'DELETE'])

export function DraftCardFooterView({ draft, draftStatus }: Props) {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking()
  const [isDeleting, setIsDeleting] = useState(false)
  const { data } = useFindLatestStoryPublicationSubmissionByDraftStoryIDQuery({
    variables: { draftID: draft.id },
    skip: Boolean(draftStatus),
  })
  const status = draftStatus ?? data?.FindLatestStoryPublicationSubmissionByDraftStoryID?.status
  const changedAt = draft.updatedAt || draft.createdAt
  const date = useRelativeTimeText(() => (changedAt ? formatDate(changedAt, 'd MMM yyyy') : ''))

  function handle(action: string) {
    if (action === 'DELETE') return setIsDeleting(true)
    trackEvent({ name: EventTypes.CLICK_EDIT_DRAFT })
    navigation.navigate('StoryEditor', { slug: draft.slug, query: 'myContent=true' })
  }

  return (
    <>
      <NewsCardFooter
        config={config}
        action={status === StoryPublicationSubmissionStatus.PENDING_REVIEW ? undefined : actions}
        date={date}
        handler={handle}
      />
      {isDeleting && (
        <DeleteDraftModal story={draft} draftStatus={status} onClose={() => setIsDeleting(false)} />
      )}
    </>
  )
}

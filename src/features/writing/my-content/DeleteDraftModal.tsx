import { useApolloClient } from '@apollo/client/react'
import { useRef, useState } from 'react'
import { type DataError, isNotFound } from '@/core/data/errors'
import { lookUpOutcome } from '@/core/data/lookUpOutcome'
import { StoryPublicationSubmissionStatus } from '@/core/data/schemaTypes'
import type { SimpleDraft, StoryMini } from '@/core/data/types'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { errorInformation } from '@/uikit'
import { ConfirmationCard } from '../editor/modals/ConfirmationCard'
import { needsLogin, openLogin } from '../editor/saving/saveFailures'
import { isMissing } from '../editor/saving/unsavedCopy'
import { useUpdateDraft } from '../editor/saving/useUpdateDraft'
import { useDeleteDraftStoryByIDMutation } from '../operations/DeleteDraftStoryByIDMutation'
import { useDeleteStoryBYIDMutation } from '../operations/DeleteStoryBYIDMutation'
import FindDraftByIDQuery from '../operations/FindDraftByIDQuery'
import {
  type ContentPatches,
  changeCounts,
  removeWhere,
  useUpdateContentCache,
} from './contentCache'

const FAILED = 'Konten gagal dihapus, silakan coba beberapa saat lagi'

interface Props {
  story: SimpleDraft | StoryMini
  draftStatus?: string | null
  onClose: () => void
}

export function DeleteDraftModal({ story: { id, __typename }, draftStatus, onClose }: Props) {
  const { trackEvent } = useTracking()
  const client = useApolloClient()
  const { forgetDraft } = useUpdateDraft()
  const { triggerAlert } = useAlert()
  const updateContentCache = useUpdateContentCache()
  const [deleteDraft] = useDeleteDraftStoryByIDMutation()
  const [deleteStory] = useDeleteStoryBYIDMutation()
  const [isBusy, setIsBusy] = useState(false)
  const isConfirmed = useRef(false)
  const isStory = __typename === 'Story'

  async function deleteContent() {
    try {
      const deleted = isStory
        ? (await deleteStory({ variables: { storyID: id } })).data?.DeleteStoryByID
        : (await deleteDraft({ variables: { draftID: id } })).data?.DeleteDraftStoryByID
      if (!deleted) throw new Error('The content was not deleted')
    } catch (failure) {
      // This or an earlier attempt may have succeeded although its response was lost.
      const isDeleted =
        isNotFound(failure as DataError) ||
        (!isStory &&
          (await lookUpOutcome(() => isMissing(client, FindDraftByIDQuery.query, { id }))))
      if (!isDeleted) throw failure
    }
    forgetDraft(id)
    updateContentCache(getCachePatches(id, isStory, draftStatus))
  }

  const showBanner = (message: string, variant: 'success' | 'danger') =>
    triggerAlert({ message, variant, position: 'sticky' })

  function confirm() {
    // Not `isBusy`: the second of two quick taps can come before the next render, and would lower the count again.
    if (isConfirmed.current) return
    isConfirmed.current = true
    trackEvent({ name: isStory ? EventTypes.CLICK_DELETE_STORY : EventTypes.CLICK_DELETE_DRAFT })
    setIsBusy(true)
    deleteContent()
      .then(
        () => showBanner(t('common:success-delete-content', 'Konten berhasil dihapus'), 'success'),
        failure => {
          if (needsLogin(failure)) openLogin(client)
          else showBanner(errorInformation(failure).errorGraphQL || FAILED, 'danger')
        },
      )
      .finally(onClose)
  }

  return (
    <ConfirmationCard
      title={t('common:delete-2', 'Delete')}
      text={t(
        'common:delete-permanently',
        'Hapus secara permanen, Apakah Anda yakin akan memproses ini?',
      )}
      isBusy={isBusy}
      cancel={{ text: t('common:cancel', 'Batal'), onClick: onClose }}
      proceed={{
        text: isBusy ? t('common:loading-2', 'Loading') : t('common:yes', 'Ya'),
        onClick: confirm,
      }}
    />
  )
}

function getCachePatches(id: string, isStory: boolean, status?: string | null): ContentPatches {
  const isDeleted = (record: { id: string }) => record.id === id
  if (isStory) {
    return {
      composeStatistics: changeCounts({ published: -1 }),
      composePublished: removeWhere<StoryMini>(isDeleted),
    }
  }
  return {
    composeStatistics: changeCounts(
      status === StoryPublicationSubmissionStatus.REJECTED ? { rejected: -1 } : { draft: -1 },
    ),
    composeDraft: removeWhere<SimpleDraft>(isDeleted),
    composeRejected: removeWhere(({ draftStoryID }) => draftStoryID === id),
  }
}

import type {
  FindAllCurrentUserDraftStoriesV2Variables,
  FindAllCurrentUserStoryPublicationSubmissionsByStatusVariables,
  FindStoryFeedByAuthorIDVariables,
} from '@/core/data/types'
import FindAllCurrentUserDraftStoriesV2Query from '../operations/FindAllCurrentUserDraftStoriesV2Query'
import FindAllCurrentUserStoryPublicationSubmissionsByStatusQuery from '../operations/FindAllCurrentUserStoryPublicationSubmissionsByStatusQuery'
import FindStoryFeedByAuthorIDQuery from '../operations/FindStoryFeedByAuthorIDQuery'

// The lists of "Konten Saya". Apollo caches a list under its variables, so `useUpdateContentCache` finds a cached list
// only with the variables with which the tab has fetched it. Both import them from here.

export const PAGE_SIZE = 25
const firstPage = { cursor: '1', cursorType: 'PAGE', size: PAGE_SIZE } as const

export const draftList = {
  query: FindAllCurrentUserDraftStoriesV2Query.query,
  variables: {
    ...firstPage,
    status: 'IN_PROGRESS',
    isUGCOnly: true,
  } satisfies FindAllCurrentUserDraftStoriesV2Variables,
  field: 'FindAllCurrentUserDraftStoriesV2',
}

export const scheduledList = {
  ...draftList,
  query: FindAllCurrentUserDraftStoriesV2Query.scheduledDraftQuery,
  variables: { ...draftList.variables, status: 'APPROVED' },
}

export const submissionList = (status: 'PENDING_REVIEW' | 'REJECTED') => ({
  query: FindAllCurrentUserStoryPublicationSubmissionsByStatusQuery.query,
  variables: {
    ...firstPage,
    status,
  } satisfies FindAllCurrentUserStoryPublicationSubmissionsByStatusVariables,
  field: 'FindAllCurrentUserStoryPublicationSubmissionsByStatus',
})

export const publishedList = (authorID: string) => ({
  query: FindStoryFeedByAuthorIDQuery.query,
  variables: { ...firstPage, authorID, isUGCOnly: true } satisfies FindStoryFeedByAuthorIDVariables,
  field: 'FindStoryFeedByAuthorID',
})

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindLatestStoryPublicationSubmissionByDraftStoryID,
  FindLatestStoryPublicationSubmissionByDraftStoryIDVariables,
} from '@/core/data/types'
import { storyPublicationSubmissionFragment } from './draftFragments'

const query = gql`
  query findLatestStoryPublicationSubmissionByDraftStoryID($draftID: ID!) {
    FindLatestStoryPublicationSubmissionByDraftStoryID(draftStoryID: $draftID) { ...StoryPublicationSubmission }
  }
  ${storyPublicationSubmissionFragment}
`

export default class FindLatestStoryPublicationSubmissionByDraftStoryIDQuery extends Query<
  FindLatestStoryPublicationSubmissionByDraftStoryID,
  FindLatestStoryPublicationSubmissionByDraftStoryIDVariables
> {
  static query = query
}

export const useFindLatestStoryPublicationSubmissionByDraftStoryIDQuery = plainHook(
  FindLatestStoryPublicationSubmissionByDraftStoryIDQuery,
)

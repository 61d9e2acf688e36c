import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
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

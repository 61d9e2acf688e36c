import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllCurrentUserStoryPublicationSubmissionsByStatus,
  FindAllCurrentUserStoryPublicationSubmissionsByStatusVariables,
} from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { storyPublicationSubmissionFragment } from './draftFragments'

const query = gql`
  query findAllCurrentUserStoryPublicationSubmissionsByStatus(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $status: StoryPublicationSubmissionStatus!
  ) {
    FindAllCurrentUserStoryPublicationSubmissionsByStatus(
      cursor: $cursor, cursorType: $cursorType, size: $size, status: $status
    ) {
      edges { ...StoryPublicationSubmission }
      cursorInfo { ...CursorInfo }
    }
  }
  ${storyPublicationSubmissionFragment}
  ${cursorInfoFragment}
`

export default class FindAllCurrentUserStoryPublicationSubmissionsByStatusQuery extends Query<
  FindAllCurrentUserStoryPublicationSubmissionsByStatus,
  FindAllCurrentUserStoryPublicationSubmissionsByStatusVariables
> {
  static query = query
}

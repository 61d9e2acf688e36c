import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllCurrentUserDraftStoriesV2,
  FindAllCurrentUserDraftStoriesV2Variables,
} from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { simpleDraftFragment, simpleScheduledDraftFragment } from './draftFragments'

const query = gql`
  query findAllCurrentUserDraftStoriesV2(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $status: DraftStatus
    $isUGCOnly: Boolean
  ) {
    FindAllCurrentUserDraftStoriesV2(
      cursorType: $cursorType, size: $size, cursor: $cursor, status: $status,
      isUGCOnly: $isUGCOnly
    ) {
      edges { ...SimpleDraft }
      cursorInfo { ...CursorInfo }
    }
  }
  ${simpleDraftFragment}
  ${cursorInfoFragment}
`

const scheduledDraftQuery = gql`
  query findAllCurrentUserScheduledDraftStoriesV2(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $status: DraftStatus
    $isUGCOnly: Boolean
  ) {
    FindAllCurrentUserDraftStoriesV2(
      cursorType: $cursorType, size: $size, cursor: $cursor, status: $status,
      isUGCOnly: $isUGCOnly, isScheduled: true
    ) {
      edges { ...SimpleScheduledDraft }
      cursorInfo { ...CursorInfo }
    }
  }
  ${simpleScheduledDraftFragment}
  ${cursorInfoFragment}
`

export default class FindAllCurrentUserDraftStoriesV2Query extends Query<
  FindAllCurrentUserDraftStoriesV2,
  FindAllCurrentUserDraftStoriesV2Variables
> {
  static query = query
  static scheduledDraftQuery = scheduledDraftQuery
}

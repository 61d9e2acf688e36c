import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindStoryFeedByPublisherID,
  FindStoryFeedByPublisherIDVariables,
} from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findStoryFeedByPublisherID(
    $publisherID: ID!
    $size: Int!
    $cursor: String
    $cursorType: CursorType!
  ) {
    FindStoryFeedByPublisherID(
      publisherID: $publisherID, size: $size, cursor: $cursor, cursorType: $cursorType,
      clientType: APP
    )
      @connection(
        key: "FindStoryFeedByPublisherID"
        filter: ["publisherID", "size", "cursor", "cursorType"]
      ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindStoryFeedByPublisherIDQuery extends Query<
  FindStoryFeedByPublisherID,
  FindStoryFeedByPublisherIDVariables
> {
  static query = query
}

/** Not used by the app itself. */
export const useFindStoryFeedByPublisherIDQuery = plainHook(FindStoryFeedByPublisherIDQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllChannelWidgetsOnHomepage,
  FindAllChannelWidgetsOnHomepageVariables,
} from '@/core/data/types'
import { channelWidgetsCursorFragment } from '@/features/widgets/operations/channelWidgetFragments'

const query = gql`
  query FindAllChannelWidgetsOnHomepage(
    $cursor: String!
    $cursorType: CursorType = PAGE
    $size: Int = 10
  ) {
    FindAllChannelWidgetsOnHomepage(cursor: $cursor, cursorType: $cursorType, size: $size) { ...ChannelWidgetsCursor }
  }
  ${channelWidgetsCursorFragment}
`

export default class FindAllChannelWidgetsOnHomepageQuery extends Query<
  FindAllChannelWidgetsOnHomepage,
  FindAllChannelWidgetsOnHomepageVariables
> {
  static query = query
}

export const useFindAllChannelWidgetsOnHomepageQuery = plainHook(
  FindAllChannelWidgetsOnHomepageQuery,
)

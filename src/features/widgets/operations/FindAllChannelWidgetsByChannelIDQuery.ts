/*
 * Declares the paged query for a channel's widgets, with a hook for components. The fields come
 * from a shared fragment.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllChannelWidgetsByChannelID,
  FindAllChannelWidgetsByChannelIDVariables,
} from '@/core/data/types'
import { channelWidgetsCursorFragment } from './channelWidgetFragments'

/**
 * The fragment's definition has to be part of the document, or the spread would be invalid.
 * Without `$size` a page has up to 10 widgets.
 */
const query = gql`
  query FindAllChannelWidgetsByChannelID(
    $id: ID!
    $cursor: String!
    $cursorType: CursorType = PAGE
    $size: Int = 10
  ) {
    FindAllChannelWidgetsByChannelID(
      id: $id, cursor: $cursor, cursorType: $cursorType, size: $size
    ) { ...ChannelWidgetsCursor }
  }
  ${channelWidgetsCursorFragment}
`

export default class FindAllChannelWidgetsByChannelIDQuery extends Query<
  FindAllChannelWidgetsByChannelID,
  FindAllChannelWidgetsByChannelIDVariables
> {
  static query = query
}

export const useFindAllChannelWidgetsByChannelIDQuery = plainHook(
  FindAllChannelWidgetsByChannelIDQuery,
)

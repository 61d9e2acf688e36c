import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllStoriesAround, FindAllStoriesAroundVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findAllStoriesAround(
    $filter: StoriesAroundFilter!
    $cursor: String!
    $cursorType: CursorType = PAGE
    $size: Int = 10
  ) {
    FindAllStoriesAround(
      filter: $filter, cursorType: $cursorType, size: $size, cursor: $cursor
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindAllStoriesAroundQuery extends Query<
  FindAllStoriesAround,
  FindAllStoriesAroundVariables
> {
  static query = query
}

/** Not used by the app itself. */
export const useFindAllStoriesAroundQuery = mergingHook(FindAllStoriesAroundQuery)

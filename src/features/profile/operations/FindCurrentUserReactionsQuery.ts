import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindCurrentUserReactions, FindCurrentUserReactionsVariables } from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { userReactionWithObjectFragment } from '@/features/comments/operations/reactionFragments'

const query = gql`
  query FindCurrentUserReactions($cursor: String, $cursorType: CursorType!, $size: Int!) {
    FindCurrentUserReactions(cursor: $cursor, cursorType: $cursorType, size: $size) {
      edges { ...UserReactionWithObject }
      cursorInfo { ...CursorInfo }
    }
  }
  ${userReactionWithObjectFragment}
  ${cursorInfoFragment}
`

export default class FindCurrentUserReactionsQuery extends Query<
  FindCurrentUserReactions,
  FindCurrentUserReactionsVariables
> {
  static query = query
}

export const useFindCurrentUserReactionsQuery = mergingHook(FindCurrentUserReactionsQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { SearchAllUsersV2, SearchAllUsersV2Variables } from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { userFragment } from '@/core/records/user'

const query = gql`
  query searchAllUsersV2(
    $query: String!
    $size: Int!
    $cursor: String!
    $cursorType: CursorType!
  ) {
    SearchAllUsersV2(query: $query, size: $size, cursorType: $cursorType, cursor: $cursor) {
      edges { ...User }
      cursorInfo { ...CursorInfo }
    }
  }
  ${userFragment}
  ${cursorInfoFragment}
`

export default class SearchAllUsersV2Query extends Query<
  SearchAllUsersV2,
  SearchAllUsersV2Variables
> {
  static query = query
}

export const useSearchAllUsersV2Query = plainHook(SearchAllUsersV2Query)

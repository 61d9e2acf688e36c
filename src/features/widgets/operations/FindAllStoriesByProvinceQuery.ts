import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllStoriesByProvince, FindAllStoriesByProvinceVariables } from '@/core/data/types'
import { storyCursorFragment } from '@/core/records/story'

const query = gql`
  query findAllStoriesByProvince(
    $province: String!
    $cursor: String!
    $cursorType: CursorType = PAGE
    $size: Int = 10
  ) {
    FindAllStoriesByProvince(
      province: $province, cursorType: $cursorType, size: $size, cursor: $cursor
    ) { ...StoryCursor }
  }
  ${storyCursorFragment}
`

export default class FindAllStoriesByProvinceQuery extends Query<
  FindAllStoriesByProvince,
  FindAllStoriesByProvinceVariables
> {
  static query = query
}

/** Not used by the app itself. */
export const useFindAllStoriesByProvince = mergingHook(FindAllStoriesByProvinceQuery)

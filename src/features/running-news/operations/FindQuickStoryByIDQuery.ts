import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindQuickStoryByID, FindQuickStoryByIDVariables } from '@/core/data/types'
import { quickStoryFragment } from '@/core/records/quickStory'

const query = gql`
  query findQuickStoryByID($id: ID!) {
    FindQuickStoryByID(id: $id) { ...QuickStory }
  }
  ${quickStoryFragment}
`

export default class FindQuickStoryByIDQuery extends Query<
  FindQuickStoryByID,
  FindQuickStoryByIDVariables
> {
  static query = query
}

export const useFindQuickStoryByIDQuery = plainHook(FindQuickStoryByIDQuery)

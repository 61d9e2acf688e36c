/*
 * Defines the query for a single video by its required ID, together with its plain hook. The
 * fields come from the shared Video fragment.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindVideoByID, FindVideoByIDVariables } from '@/core/data/types'
import { videoFragment } from '@/core/records/video'

const query = gql`
  query FindVideoByID($id: ID!) {
    FindVideoByID(id: $id) { ...Video }
  }
  ${videoFragment}
`

export default class FindVideoByIDQuery extends Query<FindVideoByID, FindVideoByIDVariables> {
  static query = query
}

export const useFindVideoByIDQuery = plainHook(FindVideoByIDQuery)

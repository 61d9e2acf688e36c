/*
 * Defines the query for a single snap by its ID, with the same fragment and default context as
 * FindAllActiveSnapsQuery, so both return equally shaped snaps.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindSnapByID, FindSnapByIDVariables } from '@/core/data/types'
import { snapFragment } from './snapFragments'

const query = gql`
  query FindSnapByID($id: ID!) {
    FindSnapByID(id: $id) { ...Snap }
  }
  ${snapFragment}
`

export default class FindSnapByIDQuery extends Query<FindSnapByID, FindSnapByIDVariables> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}

export const useFindSnapByIDQuery = mergingHook(FindSnapByIDQuery)

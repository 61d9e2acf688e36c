/*
 * Defines the query for all active snaps and its hook, which mergingHook builds from the query
 * class. The fields come from the Snap fragment, which FindSnapByIDQuery selects too.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllActiveSnaps, FindAllActiveSnapsVariables } from '@/core/data/types'
import { snapFragment } from './snapFragments'

const query = gql`
  query FindAllActiveSnaps {
    FindAllActiveSnaps { ...Snap }
  }
  ${snapFragment}
`

export default class FindAllActiveSnapsQuery extends Query<
  FindAllActiveSnaps,
  FindAllActiveSnapsVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}

export const useFindAllActiveSnapsQuery = mergingHook(FindAllActiveSnapsQuery)

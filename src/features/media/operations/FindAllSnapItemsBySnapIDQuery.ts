/*
 * Defines the query for the items of one snap and offers it through two hooks, a merging one and a
 * lazy one.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { lazyHook, mergingHook } from '@/core/data/queryHooks'
import type { FindAllSnapItemsBySnapID, FindAllSnapItemsBySnapIDVariables } from '@/core/data/types'
import { snapItemFragment } from './snapFragments'

const query = gql`
  query FindAllSnapItemsBySnapID($snapID: ID!) {
    FindAllSnapItemsBySnapID(snapID: $snapID) { ...SnapItem }
  }
  ${snapItemFragment}
`

export default class FindAllSnapItemsBySnapIDQuery extends Query<
  FindAllSnapItemsBySnapID,
  FindAllSnapItemsBySnapIDVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}

export const useFindAllSnapItemsBySnapIDQuery = mergingHook(FindAllSnapItemsBySnapIDQuery)

/**
 * Built from the same class as the hook above, so both share the query text and the default
 * context.
 */
export const useLazyFindAllSnapItemsBySnapIDQuery = lazyHook(FindAllSnapItemsBySnapIDQuery)

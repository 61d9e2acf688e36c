import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindCTACardByID, FindCTACardByIDVariables } from '@/core/data/types'
import { ctaCardFragment } from './ctaCardFragments'

const query = gql`
  query findCTACardByID($id: ID!) {
    FindCTACardByID(id: $id) { ...CTACard }
  }
  ${ctaCardFragment}
`

export default class FindCTACardByIDQuery extends Query<FindCTACardByID, FindCTACardByIDVariables> {
  static query = query
  static defaultContext = { persistedQuery: true }
}

export const useFindCTACardByIDQuery = defaultingHook(FindCTACardByIDQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindAllAdUnitsByPlatform, FindAllAdUnitsByPlatformVariables } from '@/core/data/types'
import { adUnitFragment } from './adUnitFragment'

const query = gql`
  query FindAllAdUnitsByPlatform($platform: AdUnitPlatformType = APP) {
    FindAllAdUnitsByPlatform(platform: $platform) { ...AdUnit }
  }
  ${adUnitFragment}
`

export default class FindAllAdUnitsByPlatformQuery extends Query<
  FindAllAdUnitsByPlatform,
  FindAllAdUnitsByPlatformVariables
> {
  static query = query
  static defaultContext = { persistedQuery: false, singleFetch: true }
}

export const useFindAllAdUnitsByPlatformQuery = defaultingHook(FindAllAdUnitsByPlatformQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindAllChannels, FindAllChannelsVariables } from '@/core/data/types'
import { channelFragment } from '@/core/records/channel'

const query = gql`
  query findAllChannels {
    FindAllChannels { ...Channel }
  }
  ${channelFragment}
`

export default class FindAllChannelsQuery extends Query<FindAllChannels, FindAllChannelsVariables> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 86400 }
}

export const useFindAllChannelsQuery = plainHook(FindAllChannelsQuery)

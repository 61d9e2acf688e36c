import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindChannelsOrderByUserAliasID,
  FindChannelsOrderByUserAliasIDVariables,
} from '@/core/data/types'
import { channelFragment } from '@/core/records/channel'

const query = gql`
  query findChannelsOrderByUserAliasID {
    FindChannelsOrderByUserAliasID { ...Channel }
  }
  ${channelFragment}
`

export default class FindChannelsOrderByUserAliasIDQuery extends Query<
  FindChannelsOrderByUserAliasID,
  FindChannelsOrderByUserAliasIDVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 86400 }
}

export const useFindChannelsOrderByUserAliasIDQuery = plainHook(FindChannelsOrderByUserAliasIDQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindChannelBySlug, FindChannelBySlugVariables } from '@/core/data/types'
import { channelFragment } from '@/core/records/channel'

const query = gql`
  query FindChannelBySlug($slug: String!) {
    FindChannelBySlug(slug: $slug) { ...Channel }
  }
  ${channelFragment}
`

export default class FindChannelBySlugQuery extends Query<
  FindChannelBySlug,
  FindChannelBySlugVariables
> {
  static query = query
}

export const useFindChannelBySlugQuery = plainHook(FindChannelBySlugQuery)

import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  FindAllPinnedPremiumTopics,
  FindAllPinnedPremiumTopicsVariables,
} from '@/core/data/types'
import { premiumTopicFragment } from './premiumTopicFragment'

const query = gql`
  query findAllPinnedPremiumTopics {
    FindAllPinnedPremiumTopics { ...PremiumTopic }
  }
  ${premiumTopicFragment}
`

export default class FindAllPinnedPremiumTopicsQuery extends Query<
  FindAllPinnedPremiumTopics,
  FindAllPinnedPremiumTopicsVariables
> {
  static query = query
  static defaultContext = { cacheTtl: 60, persistedQuery: true }
}

export const useFindAllPinnedPremiumTopicsQuery = mergingHook(FindAllPinnedPremiumTopicsQuery)

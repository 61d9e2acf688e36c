/*
 * Declares the query for the active CTA card of a channel and its topics, as a class and as a hook
 * built from it. Both variables are required, but the list of topics may be empty.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindActiveCTACard, FindActiveCTACardVariables } from '@/core/data/types'
import { activeCTACardFragment } from './ctaCardFragments'

const query = gql`
  query findActiveCTACard($channelID: ID!, $topicIDs: [ID!]!) {
    FindActiveCTACard(channelID: $channelID, topicIDs: $topicIDs) { ...ActiveCTACard }
  }
  ${activeCTACardFragment}
`

export default class FindActiveCTACardQuery extends Query<
  FindActiveCTACard,
  FindActiveCTACardVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true }
}

export const useFindActiveCTACardQuery = defaultingHook(FindActiveCTACardQuery)

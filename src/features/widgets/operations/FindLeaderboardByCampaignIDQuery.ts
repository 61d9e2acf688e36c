import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindLeaderboardByCampaignID,
  FindLeaderboardByCampaignIDVariables,
} from '@/core/data/types'
import { userFragment } from '@/core/records/user'

const query = gql`
  query FindLeaderboardByCampaignID($campaignID: ID!) {
    FindLeaderboardByCampaignID(campaignID: $campaignID) {
      authorID rank score
      author { ...User }
    }
  }
  ${userFragment}
`

export default class FindLeaderboardByCampaignIDQuery extends Query<
  FindLeaderboardByCampaignID,
  FindLeaderboardByCampaignIDVariables
> {
  static query = query
}

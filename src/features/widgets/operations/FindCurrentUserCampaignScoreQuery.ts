import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindCurrentUserCampaignScore,
  FindCurrentUserCampaignScoreVariables,
} from '@/core/data/types'
import { userFragment } from '@/core/records/user'

const query = gql`
  query FindCurrentUserCampaignScore($campaignID: ID!) {
    FindCurrentUserCampaignScore(campaignID: $campaignID) {
      authorID rank score
      author { ...User }
    }
  }
  ${userFragment}
`

export default class FindCurrentUserCampaignScoreQuery extends Query<
  FindCurrentUserCampaignScore,
  FindCurrentUserCampaignScoreVariables
> {
  static query = query
}

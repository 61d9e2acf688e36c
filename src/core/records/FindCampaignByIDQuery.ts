import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindCampaignByID, FindCampaignByIDVariables } from '@/core/data/types'
import { storyFragment } from './story'

const query = gql`
  query FindCampaignByID($campaignID: ID!) {
    FindCampaignByID(id: $campaignID) {
      id title startAt endAt storyID
      story { ...Story }
    }
  }
  ${storyFragment}
`

export default class FindCampaignByIDQuery extends Query<
  FindCampaignByID,
  FindCampaignByIDVariables
> {
  static query = query
}

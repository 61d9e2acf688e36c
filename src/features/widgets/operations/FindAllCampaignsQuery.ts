/*
 * Declares the query that reads campaigns of one section a page at a time, each with its story and
 * the users who created and updated it.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindAllCampaigns, FindAllCampaignsVariables } from '@/core/data/types'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { storyFragment } from '@/core/records/story'
import { userFragment } from '@/core/records/user'

/**
 * `$cursorType` and `$size` use their defaults only if they are left out; `$cursor` must be given
 * even for the first page.
 */
const query = gql`
  query FindAllCampaigns(
    $section: CampaignSection!
    $cursor: String!
    $cursorType: CursorType = PAGE
    $size: Int = 10
    $sortType: CampaignSortType
  ) {
    FindAllCampaigns(
      section: $section, cursor: $cursor, cursorType: $cursorType, size: $size,
      sortType: $sortType
    ) {
      edges {
        id title storyID
        story { ...Story }
        startAt endAt
        createdBy { ...User }
        updatedBy { ...User }
        createdAt updatedAt
      }
      cursorInfo { ...CursorInfo }
    }
  }
  ${cursorInfoFragment}
  ${storyFragment}
  ${userFragment}
`

export default class FindAllCampaignsQuery extends Query<
  FindAllCampaigns,
  FindAllCampaignsVariables
> {
  static query = query
}

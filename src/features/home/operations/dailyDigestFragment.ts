import { gql } from '@/core/data/gql'
import { storyMiniFragment } from '@/core/records/story'

const dailyDigestStoryFragment = gql`
  fragment DailyDigestStory on DailyDigestStory {
    content
    story { ...StoryMini }
  }
  ${storyMiniFragment}
`

export const dailyDigestFragment = gql`
  fragment DailyDigest on DailyDigest {
    id
    stories { ...DailyDigestStory }
    createdAt
  }
  ${dailyDigestStoryFragment}
`

import { gql } from '@/core/data/gql'
import { mediaFragment } from '@/core/records/media'
import { storyMiniFragment } from '@/core/records/story'

export const premiumTopicFragment = gql`
  fragment PremiumTopic on Topic {
    __typename id name slug description
    coverMedia { ...Media }
    isPremium
    premiumAttributes {
      primaryColor secondaryColor tertiaryColor fontColor showLogo showTitle
      logoMedia { ...Media }
      pinnedStories { ...StoryMini }
    }
  }
  ${mediaFragment}
  ${storyMiniFragment}
`

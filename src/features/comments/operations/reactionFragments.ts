import { gql } from '@/core/data/gql'
import { quickStoryFragment } from '@/core/records/quickStory'
import { storyMiniFragment } from '@/core/records/story'
import { videoStoryFragment } from '@/core/records/video'
import { commentFragment } from './commentFragments'

export const userReactionFragment = gql`
  fragment UserReaction on UserReaction {
    __typename id objectType reactionType
  }
`

export const reactionCountEntryFragment = gql`
  fragment ReactionCountEntry on ReactionCountEntry {
    __typename reactionType count
  }
`

export const reactionCountFragment = gql`
  fragment ReactionCount on ReactionCount {
    __typename total
    details { ...ReactionCountEntry }
  }
  ${reactionCountEntryFragment}
`

export const userReactionWithObjectFragment = gql`
  fragment UserReactionWithObject on UserReaction {
    __typename id objectType reactionType
    object {
      ... on Story { ...StoryMini }
      ... on QuickStory { ...QuickStory }
      ... on VideoStory { ...VideoStory }
      ... on Comment { ...Comment }
    }
  }
  ${storyMiniFragment}
  ${quickStoryFragment}
  ${videoStoryFragment}
  ${commentFragment}
`

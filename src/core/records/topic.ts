import { gql } from '@/core/data/gql'
import { audioStoryFragment } from './audioStory'
import { cursorInfoFragment } from './cursorInfo'
import { mediaFragment } from './media'

export const simpleTopicFragment = gql`
  fragment SimpleTopic on Topic {
    __typename id name slug description isPremium isEditorsPick
    coverMedia { ...Media }
  }
  ${mediaFragment}
`

export const topicFragment = gql`
  fragment Topic on Topic {
    __typename id name slug description isActive isPrivate isShowTopicCover isPremium
    isEditorsPick storyCount
    coverMedia { ...Media }
    audioStory { ...AudioStory }
    premiumAttributes {
      primaryColor secondaryColor tertiaryColor fontColor showLogo showTitle
      logoMedia { ...Media }
      links { id title path }
    }
  }
  ${mediaFragment}
  ${audioStoryFragment}
`

export const topicCursorFragment = gql`
  fragment TopicCursor on TopicCursor {
    __typename
    edges { ...Topic }
    cursorInfo { ...CursorInfo }
  }
  ${topicFragment}
  ${cursorInfoFragment}
`

/*
 * Holds the GraphQL fragments that the snap queries share: one for a snap itself and one for an
 * entry in it. A change to the selection here reaches all queries that include the fragment.
 */
import { gql } from '@/core/data/gql'
import { audioStoryFragment } from '@/core/records/audioStory'
import { collectionMiniFragment } from '@/core/records/collection'
import { mediaFragment } from '@/core/records/media'
import { quickStoryFragment } from '@/core/records/quickStory'
import { storyMiniFragment } from '@/core/records/story'
import { simpleTopicFragment } from '@/core/records/topic'
import { videoStoryFragment } from '@/core/records/video'

/**
 * The attribute's fields depend on its type. A pinned flag and a category are requested for
 * collections alone; topics and channels give an ID and a slug.
 */
export const snapFragment = gql`
  fragment Snap on Snap {
    __typename id type title
    coverMedia { ...Media }
    edgeItems {
      oldestItem { __typename createdAt itemID itemType }
      newestItem { __typename createdAt itemID itemType }
    }
    attribute {
      ... on CollectionSnapAttribute {
        object { id isPinned category slug }
      }
      ... on TopicSnapAttribute {
        object { id slug }
      }
      ... on ChannelSnapAttribute {
        object { id slug }
      }
    }
  }
  ${mediaFragment}
`

/**
 * A further item type needs both a spread and its fragment's definition at the end, or the
 * document is invalid.
 */
export const snapItemFragment = gql`
  fragment SnapItem on SnapItem {
    __typename createdAt itemID itemType
    item {
      ... on Story { ...StoryMini }
      ... on QuickStory { ...QuickStory }
      ... on VideoStory { ...VideoStory }
      ... on AudioStory { ...AudioStory }
      ... on Topic { ...SimpleTopic }
      ... on Collection { ...CollectionMini }
    }
  }
  ${storyMiniFragment}
  ${quickStoryFragment}
  ${videoStoryFragment}
  ${audioStoryFragment}
  ${collectionMiniFragment}
  ${simpleTopicFragment}
`

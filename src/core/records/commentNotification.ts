/*
 * Selects a comment together with the thing it is about, whose fields depend on its type.
 */
import { gql } from '@/core/data/gql'
import { miniAudioStoryFragment } from './audioStory'
import { documentFragment } from './document'
import { mediaFragment } from './media'
import { simplePublisherFragment, simpleUserFragment } from './user'

/**
 * The fragment's name differs from the type it applies to, Comment. StoryHelper needs the
 * __typename in the object to tell stories from videos, and slug, author and publisher to build
 * their paths. A quick story is fetched without an owner.
 */
export const commentNotificationFragment = gql`
  fragment CommentNotification on Comment {
    __typename id parentID createdAt updatedAt deletedAt
    document { id document type }
    author { ...SimpleUser }
    object {
      ... on AudioStory { ...MiniAudioStory }
      ... on Story {
        __typename id title slug isShowOnWeb isShowOnApp
        author { ...SimpleUser }
        publisher { ...SimplePublisher }
        leadText
        leadMedia { ...Media }
      }
      ... on VideoStory {
        __typename id title
        author { ...SimpleUser }
        publisher { ...SimplePublisher }
        caption { ...Document }
        video {
          id
          posterMedia { ...Media }
        }
      }
      ... on QuickStory { __typename id title slug }
    }
  }
  ${simpleUserFragment}
  ${simplePublisherFragment}
  ${mediaFragment}
  ${documentFragment}
  ${miniAudioStoryFragment}
`

import { gql } from '@/core/data/gql'
import { miniAudioStoryFragment } from '@/core/records/audioStory'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { documentFragment } from '@/core/records/document'
import { quickStoryFragment } from '@/core/records/quickStory'
import { storySimpleFragment } from '@/core/records/story'
import { simpleUserFragment } from '@/core/records/user'
import { videoStoryFragment } from '@/core/records/video'

export const commentStatsFragment = gql`
  fragment CommentStats on CommentStats {
    likeCount
  }
`

export const compactCommentFragment = gql`
  fragment CompactComment on Comment {
    __typename id
    author { ...SimpleUser }
    document { ...Document }
    parentID createdAt updatedAt deletedAt mentionedUserIDs
    stats { ...CommentStats }
    object {
      ... on AudioStory { __typename id }
      ... on Story { __typename id slug isShowOnApp isShowOnWeb authorID }
      ... on VideoStory {
        __typename id
        author { id }
      }
      ... on QuickStory {
        __typename id slug
        author { id }
      }
    }
    storyType
    recentChildren(cursorType: PAGE, size: 1) {
      cursorInfo { count }
    }
  }
  ${documentFragment}
  ${simpleUserFragment}
  ${commentStatsFragment}
`

export const compactCommentCursorFragment = gql`
  fragment CompactCommentCursor on CommentCursor {
    __typename
    edges { ...CompactComment }
    cursorInfo { ...CursorInfo }
  }
  ${compactCommentFragment}
  ${cursorInfoFragment}
`

export const commentFragment = gql`
  fragment Comment on Comment {
    ...CompactComment
    object {
      ... on Story { ...StorySimple }
      ... on VideoStory { ...VideoStory }
      ... on QuickStory { ...QuickStory }
      ... on AudioStory { ...MiniAudioStory }
    }
  }
  ${compactCommentFragment}
  ${storySimpleFragment}
  ${videoStoryFragment}
  ${quickStoryFragment}
  ${miniAudioStoryFragment}
`

export const commentCursorFragment = gql`
  fragment CommentCursor on CommentCursor {
    __typename
    edges { ...Comment }
    cursorInfo { ...CursorInfo }
  }
  ${commentFragment}
  ${cursorInfoFragment}
`

export const pinnedCommentFragment = gql`
  fragment PinnedComment on PinnedComment {
    pinnedBy
    pinnedObject { __typename isPinned id }
  }
`

/*
 * Selects feeds that mix several kinds of stories, with a separate selection for each kind.
 */
import { gql } from '@/core/data/gql'
import { audioStoryFragment } from './audioStory'
import { cursorInfoFragment } from './cursorInfo'
import { quickStoryFragment } from './quickStory'
import { storyMiniFragment } from './story'
import { videoStoryFragment } from './video'

/**
 * The interpolation order decides the definition order. AudioStory already arrives through the
 * topics of VideoStory, so its own interpolation at the end adds no further definition.
 */
export const contentFeedItemFragment = gql`
  fragment ContentFeedItem on ContentFeedItem {
    objectID objectType
    object {
      ... on Story { ...StoryMini }
      ... on VideoStory { ...VideoStory }
      ... on QuickStory { ...QuickStory }
      ... on AudioStory { ...AudioStory }
    }
  }
  ${storyMiniFragment}
  ${videoStoryFragment}
  ${quickStoryFragment}
  ${audioStoryFragment}
`

export const contentFeedCursorFragment = gql`
  fragment ContentFeedCursor on ContentFeedCursor {
    edges { ...ContentFeedItem }
    cursorInfo { ...CursorInfo }
  }
  ${contentFeedItemFragment}
  ${cursorInfoFragment}
`

import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { quickStoryFragment } from '@/core/records/quickStory'
import { storyMiniFragment } from '@/core/records/story'
import { videoStoryFragment } from '@/core/records/video'

export const contentFragment = gql`
  fragment Content on Content {
    object {
      ... on Story { ...StoryMini }
      ... on VideoStory { ...VideoStory }
      ... on QuickStory { ...QuickStory }
    }
  }
  ${storyMiniFragment}
  ${videoStoryFragment}
  ${quickStoryFragment}
`

export const contentCursorFragment = gql`
  fragment ContentCursor on ContentCursor {
    edges { ...Content }
    cursorInfo { ...CursorInfo }
  }
  ${contentFragment}
  ${cursorInfoFragment}
`

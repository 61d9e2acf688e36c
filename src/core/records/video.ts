import { gql } from '@/core/data/gql'
import { channelFragment } from './channel'
import { cursorInfoFragment } from './cursorInfo'
import { documentFragment } from './document'
import { mediaFragment } from './media'
import { storyStatisticFragment } from './story'
import { topicFragment } from './topic'
import { simplePublisherFragment, simpleUserFragment } from './user'
import { widgetFragment } from './widget'

export const videoFragment = gql`
  fragment Video on Video {
    id title description
    posterMedia { ...Media }
    stream { id }
    width height orientation status mimeType enableAds url duration
  }
  ${mediaFragment}
`

export const videoWidgetFragment = gql`
  fragment VideoWidget on VideoWidget {
    __typename source videoURL
    desktopBackgroundMedia { ...Media }
    mobileBackgroundMedia { ...Media }
    widget { ...Widget }
    objectID
    object {
      __typename
      ... on Video { ...Video }
    }
  }
  ${widgetFragment}
  ${mediaFragment}
  ${videoFragment}
`

export const videoStoryFragment = gql`
  fragment VideoStory on VideoStory {
    id
    video { ...Video }
    title
    caption { ...Document }
    hashtags {
      priorityHashtag programHashtag episodeHashtag clusterHashtag buildingBlockHashtag
      additionalHashtags
    }
    topics { ...Topic }
    channel { ...Channel }
    author { ...SimpleUser }
    publisher { ...SimplePublisher }
    statistic { ...StoryStatistic }
    createdAt
    updatedBy { ...SimpleUser }
    isPinned deletedAt createdAt
  }
  ${videoFragment}
  ${topicFragment}
  ${channelFragment}
  ${simpleUserFragment}
  ${simplePublisherFragment}
  ${storyStatisticFragment}
  ${documentFragment}
`

export const videoStoryCursorFragment = gql`
  fragment VideoStoryCursor on VideoStoryCursor {
    edges { ...VideoStory }
    cursorInfo { ...CursorInfo }
  }
  ${videoStoryFragment}
  ${cursorInfoFragment}
`

/*
 * Selects a quick story, whose main object can be a medium, a video, a gallery or an embedded URL.
 * The interpolation order sets the definition order that definitionOrder.test.ts checks.
 */
import { gql } from '@/core/data/gql'
import { channelFragment } from './channel'
import { collectionMiniFragment } from './collection'
import { embedURLFragment } from './cursorInfo'
import { documentFragment } from './document'
import { storyStatisticFragment } from './story'
import { galleryFragment } from './storyAddOn'
import { topicFragment } from './topic'
import { simplePublisherFragment, simpleUserFragment } from './user'
import { videoFragment } from './video'

/**
 * Needs a name other than Media, because both fragments end up in one document and fragment names
 * must be unique there. Height and width arrive twice, plain and under the aliases mediaHeight and
 * mediaWidth, so both names must stay for code that reads either.
 */
const quickStoryMediaFragment = gql`
  fragment QuickStoryMedia on Media {
    __typename id title description publicID externalURL awsS3Key mediaHeight: height
    mediaWidth: width photographer locationName locationLat locationLon mediaType mediaSourceID
    eventDate internalTags width height
  }
`

/**
 * Channel comes first and brings Media; Topic then brings Document, so Document's own
 * interpolation further down adds nothing.
 */
export const quickStoryFragment = gql`
  fragment QuickStory on QuickStory {
    id slug title description deletedAt hideTitle
    document { ...Document }
    author { ...SimpleUser }
    publisher { ...SimplePublisher }
    object {
      ... on Media { ...QuickStoryMedia }
      ... on Video { ...Video }
      ... on Gallery { ...Gallery }
      ... on EmbedURL { ...EmbedURL }
    }
    createdAt
    collection { ...CollectionMini }
    statistic { ...StoryStatistic }
    topics { ...Topic }
    channel { ...Channel }
  }
  ${channelFragment}
  ${topicFragment}
  ${quickStoryMediaFragment}
  ${videoFragment}
  ${galleryFragment}
  ${embedURLFragment}
  ${documentFragment}
  ${simpleUserFragment}
  ${simplePublisherFragment}
  ${storyStatisticFragment}
  ${collectionMiniFragment}
`

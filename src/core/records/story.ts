import { gql } from '@/core/data/gql'
import { channelFragment } from './channel'
import { collectionMiniFragment } from './collection'
import { commentNotificationFragment } from './commentNotification'
import { cursorInfoFragment } from './cursorInfo'
import { documentFragment } from './document'
import { mediaFragment } from './media'
import { productFragment } from './product'
import { storyAddOnFragment } from './storyAddOn'
import { summaryFragment } from './summary'
import { simpleTopicFragment } from './topic'
import {
  microPublisherFragment,
  microUserFragment,
  publisherFragment,
  simplePublisherFragment,
  simpleUserFragment,
  userFragment,
} from './user'

export const storyStatisticFragment = gql`
  fragment StoryStatistic on StoryStatistic {
    __typename storyID commentCount likeCount storyType
    reactionCount { total }
  }
`

export const sponsorFragment = gql`
  fragment Sponsor on Sponsor {
    id label description url
    image { ...Media }
  }
  ${mediaFragment}
`

export const headlineFragment = gql`
  fragment Headline on Headline {
    storyID
    coverMedia { ...Media }
  }
  ${mediaFragment}
`

export const storyMicroFragment = gql`
  fragment StoryMicro on Story {
    __typename id title customTitle createdAt updatedAt deletedAt publishedAt source
    isAgeRestrictedContent slug
    author { ...MicroUser }
    publisher { ...MicroPublisher }
    leadMedia { ...Media }
    collection { __typename category }
    isShowOnWeb isShowOnApp
    storyAddOns { ...StoryAddOn }
    internalTags
    deletionInfo { deleterType }
  }
  ${mediaFragment}
  ${microUserFragment}
  ${microPublisherFragment}
  ${storyAddOnFragment}
`

export const storyMicroCursorFragment = gql`
  fragment StoryMicroCursor on StoryCursor {
    __typename
    edges { ...StoryMicro }
    cursorInfo { ...CursorInfo }
  }
  ${storyMicroFragment}
  ${cursorInfoFragment}
`

export const storyMiniFragment = gql`
  fragment StoryMini on Story {
    __typename id title customTitle createdAt updatedAt deletedAt publishedAt source
    isAgeRestrictedContent slug leadText
    leadMedia { ...Media }
    customDescription metaDescription isDisableComment isDisableLike isDisableShare isPrivate
    isSnackable isCleanView isShowOnWeb isShowOnApp
    author { ...SimpleUser }
    publisher { ...SimplePublisher }
    storyAddOns { ...StoryAddOn }
    channel { ...Channel }
    collection { ...CollectionMini }
    internalTags
    deletionInfo {
      deleterType
      deletedBy { __typename id name }
    }
    overviewSummary { ...Summary }
  }
  ${mediaFragment}
  ${simpleUserFragment}
  ${simplePublisherFragment}
  ${storyAddOnFragment}
  ${channelFragment}
  ${collectionMiniFragment}
  ${summaryFragment}
`

export const storyCursorFragment = gql`
  fragment StoryCursor on StoryCursor {
    __typename
    edges { ...StoryMini }
    cursorInfo { ...CursorInfo }
  }
  ${storyMiniFragment}
  ${cursorInfoFragment}
`

export const storySimpleFragment = gql`
  fragment StorySimple on Story {
    __typename id authorID title customTitle createdAt updatedAt deletedAt publishedAt source
    isAgeRestrictedContent readTimeInMinutes slug leadText
    leadMedia { ...Media }
    publisherID publishedRevisionID draftRevisionID customDescription metaDescription metaKeyword
    sponsorID locationName locationLat locationLon internalCreatorID lastUpdatedBy
    isDisableComment isDisableLike isDisableShare isPrivate isShowOnWeb isShowOnApp isCleanView
    isSnackable
    topics { ...SimpleTopic }
    statistic { ...StoryStatistic }
    author { ...SimpleUser }
    publisher { ...SimplePublisher }
    storyAddOns { ...StoryAddOn }
    channel { ...Channel }
    collection { ...CollectionMini }
    productInfo { ...Product }
    internalTags
    deletionInfo {
      deleterType
      deletedBy { id name }
    }
    overviewSummary { ...Summary }
  }
  ${storyStatisticFragment}
  ${mediaFragment}
  ${simpleUserFragment}
  ${simplePublisherFragment}
  ${storyAddOnFragment}
  ${channelFragment}
  ${productFragment}
  ${simpleTopicFragment}
  ${collectionMiniFragment}
  ${summaryFragment}
`

export const storyFragment = gql`
  fragment Story on Story {
    ...StorySimple
    sponsor { ...Sponsor }
    editors { ...SimpleUser }
    reporters { ...SimpleUser }
    contentPublish { ...Document }
    headline { ...Headline }
    enableAutoEmbed
  }
  ${sponsorFragment}
  ${storySimpleFragment}
  ${simpleUserFragment}
  ${documentFragment}
  ${headlineFragment}
  ${productFragment}
`

export const headlineCursorFragment = gql`
  fragment HeadlineCursor on HeadlineCursor {
    __typename
    edges { story { ...Story } }
    cursorInfo { ...CursorInfo }
  }
  ${storyFragment}
  ${cursorInfoFragment}
`

export const likeFragment = gql`
  fragment Like on Like {
    __typename id
    user { ...User }
    object {
      ... on Story { ...StorySimple }
      ... on Comment { ...CommentNotification }
    }
    objectType createdAt
  }
  ${userFragment}
  ${storySimpleFragment}
  ${commentNotificationFragment}
`

export const likeCursorFragment = gql`
  fragment LikeCursor on LikeCursor {
    __typename
    edges { ...Like }
    cursorInfo { ...CursorInfo }
  }
  ${likeFragment}
  ${cursorInfoFragment}
`

export const publisherCursorFragment = gql`
  fragment PublisherCursor on PublisherCursor {
    edges { ...Publisher }
    cursorInfo { ...CursorInfo }
  }
  ${publisherFragment}
  ${cursorInfoFragment}
`

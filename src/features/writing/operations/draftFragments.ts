import { gql } from '@/core/data/gql'
import { channelFragment } from '@/core/records/channel'
import { documentFragment } from '@/core/records/document'
import { mediaFragment } from '@/core/records/media'
import { productFragment } from '@/core/records/product'
import { sponsorFragment, storySimpleFragment } from '@/core/records/story'
import { storyAddOnFragment } from '@/core/records/storyAddOn'
import { topicFragment } from '@/core/records/topic'
import {
  publisherFragment,
  simplePublisherFragment,
  simpleUserFragment,
  userFragment,
} from '@/core/records/user'

export const draftAttributesFragment = gql`
  fragment DraftAttributes on DraftAttributes {
    isDisableComment isDisableLike isDisableShare isSnackable isPrivate isAgeRestrictedContent
    metaDescription metaKeyword
    sponsor { ...Sponsor }
    locationLat locationName locationLon isShowOnApp isShowOnWeb isCleanView customTrackerScript
    customTrackerImpressionURL
  }
  ${sponsorFragment}
`

export const draftFragment = gql`
  fragment Draft on Draft {
    id
    author { ...User }
    document { ...Document }
    publisher { ...Publisher }
    createdAt updatedAt title slug source leadText lastUpdatedBy
    channel { ...Channel }
    storyAddOns { ...StoryAddOn }
    attributes { ...DraftAttributes }
    editors { ...User }
    reporters { ...User }
    leadMedia { ...Media }
    topics { ...Topic }
    teaserDocument { ...Document }
    productInfo { ...Product }
    internalTags
  }
  ${userFragment}
  ${documentFragment}
  ${publisherFragment}
  ${channelFragment}
  ${storyAddOnFragment}
  ${draftAttributesFragment}
  ${mediaFragment}
  ${topicFragment}
  ${productFragment}
`

export const simpleDraftFragment = gql`
  fragment SimpleDraft on Draft {
    __typename id
    author { ...SimpleUser }
    createdAt updatedAt title slug source leadText lastUpdatedBy
    leadMedia { ...Media }
    channel { ...Channel }
    author { ...SimpleUser }
    publisher { ...SimplePublisher }
    productInfo { ...Product }
    storyAddOns { ...StoryAddOn }
    attributes { ...DraftAttributes }
    isRevision internalTags
  }
  ${simpleUserFragment}
  ${mediaFragment}
  ${channelFragment}
  ${simplePublisherFragment}
  ${productFragment}
  ${storyAddOnFragment}
  ${draftAttributesFragment}
`

export const simpleScheduledDraftFragment = gql`
  fragment SimpleScheduledDraft on Draft {
    ...SimpleDraft
    scheduledDraft {
      schedule { id scheduledFor }
    }
  }
  ${simpleDraftFragment}
`

export const storyPublicationSubmissionFragment = gql`
  fragment StoryPublicationSubmission on StoryPublicationSubmission {
    id status verdict
    rejectReasons { id description }
    draftStoryID
    draft { ...SimpleScheduledDraft }
    story { ...StorySimple }
    remark createdAt
    createdBy { ...SimpleUser }
  }
  ${simpleScheduledDraftFragment}
  ${storySimpleFragment}
  ${simpleUserFragment}
`

import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from './cursorInfo'
import { mediaFragment } from './media'

export const editorialCompositionsFragment = gql`
  fragment EditorialComposition on EditorialComposition {
    id organisationID position names order
  }
`

export const simpleOrganisationFragment = gql`
  fragment Organisation on Organisation {
    __typename id name phone1 address email companyName editorialInChief organisationType
    editorialCompositions { ...EditorialComposition }
    organisationType
  }
  ${editorialCompositionsFragment}
`

export const microPublisherFragment = gql`
  fragment MicroPublisher on Publisher {
    __typename id name slug
  }
`

export const simplePublisherFragment = gql`
  fragment SimplePublisher on Publisher {
    ...MicroPublisher
    description isVerified isPremium publisherGroupID enableToAutoEmbedStory
    avatarMedia { ...Media }
    organisation { ...Organisation }
    logoMedia { ...Media }
    darkLogoMedia { ...Media }
  }
  ${microPublisherFragment}
  ${mediaFragment}
  ${simpleOrganisationFragment}
`

export const publisherFragment = gql`
  fragment Publisher on Publisher {
    ...SimplePublisher
    isPremium facebookURL twitterURL instagramURL website email
    coverMedia { ...Media }
    organisation { ...Organisation }
    logoMedia { ...Media }
    darkLogoMedia { ...Media }
    enableGeneralPushNotificationForMember enableSegmentedPushNotificationForMember
  }
  ${simplePublisherFragment}
  ${mediaFragment}
  ${simpleOrganisationFragment}
`

export const microUserFragment = gql`
  fragment MicroUser on User {
    __typename id name username
  }
`

export const simpleUserFragment = gql`
  fragment SimpleUser on User {
    ...MicroUser
    aboutMe isVerified isInternal status
    profilePictureMedia { ...Media }
  }
  ${microUserFragment}
  ${mediaFragment}
`

export const userFragment = gql`
  fragment User on User {
    __typename id name username email
    emails { email verifiedAt createdAt }
    phone emailVerified phoneVerified
    profilePictureMedia { ...Media }
    coverPictureMedia { ...Media }
    role { id name slug }
    gender status birthDate isRecommended createdAt updatedAt deletedAt aboutMe isVerified
    isInternal websiteURL isPasswordSet profileMeter
  }
  ${mediaFragment}
`

export const currentUserFragment = gql`
  fragment CurrentUser on User {
    ...User
    blockedUserIDs
    userTermsAndConditionsAgreement { id status }
  }
  ${userFragment}
  ${mediaFragment}
`

export const userCursorFragment = gql`
  fragment UserCursor on UserCursor {
    edges { ...SimpleUser }
    cursorInfo { ...CursorInfo }
  }
  ${simpleUserFragment}
  ${cursorInfoFragment}
`

export const resourceActionsFragment = gql`
  fragment ResourceActions on ResourceActions {
    resource
    actionAbilities { action isAllowed }
  }
`

export const publisherUserFragment = gql`
  fragment PublisherUser on PublisherUser {
    __typename id status level
    publisherObject: publisher { ...SimplePublisher }
    user { ...SimpleUser }
  }
  ${simplePublisherFragment}
  ${simpleUserFragment}
`

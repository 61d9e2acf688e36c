/*
 * Defines collections in growing sizes, and pages of them either flat or grouped by topic. The
 * full fragment spreads the simple one, so a field added there also reaches the pages.
 */
import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from './cursorInfo'
import { mediaFragment } from './media'
import { summaryFragment } from './summary'
import { simpleTopicFragment, topicFragment } from './topic'

export const collectionMiniFragment = gql`
  fragment CollectionMini on Collection {
    __typename id slug description category title isPinned
    highlightedMenus { url title }
    coverMedia { ...Media }
    updatedAt
  }
  ${mediaFragment}
`

/**
 * Not exported, because collectionSimpleFragment is its one user here and carries it into the
 * larger documents.
 */
const premiumInfoFragment = gql`
  fragment PremiumInfo on PremiumInfo {
    __typename setPremiumAt
  }
`

export const collectionSimpleFragment = gql`
  fragment CollectionSimple on Collection {
    __typename id title slug category isPinned
    coverMedia { ...Media }
    description createdAt updatedAt firstStoryAddedAt lastStoryAddedAt storiesCount
    productInfo { id }
    premiumInfo { ...PremiumInfo }
    highlightedMenus { url title }
    briefSummary { ...Summary }
  }
  ${mediaFragment}
  ${premiumInfoFragment}
  ${summaryFragment}
`

/**
 * Media needs no interpolation of its own, since collectionSimpleFragment brings it.
 */
export const collectionFragment = gql`
  fragment Collection on Collection {
    __typename
    ...CollectionSimple
    pinnedStoryID videoDescriptionLink
    topics { ...SimpleTopic }
  }
  ${collectionSimpleFragment}
  ${simpleTopicFragment}
`

export const collectionCursorFragment = gql`
  fragment CollectionCursor on CollectionCursor {
    __typename
    edges { ...CollectionSimple }
    cursorInfo { ...CursorInfo }
  }
  ${collectionSimpleFragment}
  ${cursorInfoFragment}
`

/**
 * Topic has to come before CollectionSimple. It brings Media and Document, which therefore precede
 * PremiumInfo and Summary in the document; swapping the two would change the definition order.
 */
export const collectionTopicCursorFragment = gql`
  fragment CollectionTopicCursor on CollectionTopicCursor {
    __typename
    edges {
      topic { ...Topic }
      collections { ...CollectionSimple }
    }
    cursorInfo { ...CursorInfo }
  }
  ${topicFragment}
  ${collectionSimpleFragment}
  ${cursorInfoFragment}
`

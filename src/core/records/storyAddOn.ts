import { gql } from '@/core/data/gql'
import { formFragment } from './form'
import { lorvantaDermaFragment } from './lorvantaDerma'
import { mediaFragment } from './media'
import { recipeFragment } from './recipe'

export const choiceFragment = gql`
  fragment Choice on Choice {
    id questionID detail mediaID position stats
  }
`

export const questionFragment = gql`
  fragment Question on Question {
    id pollingID detail position
    choices { ...Choice }
  }
  ${choiceFragment}
`

export const pollingFragment = gql`
  fragment Polling on Polling {
    __typename id name mediaID description startsAt endsAt
    questions { ...Question }
  }
  ${questionFragment}
`

export const voteFragment = gql`
  fragment Vote on Vote {
    __typename questionID choiceID
  }
`

export const userVoteFragment = gql`
  fragment UserVote on UserVote {
    __typename userID pollingID
    votes { ...Vote }
  }
  ${voteFragment}
`

export const galleryMediaFragment = gql`
  fragment GalleryMedia on GalleryMedia {
    caption description
    media { ...Media }
  }
  ${mediaFragment}
`

export const galleryFragment = gql`
  fragment Gallery on Gallery {
    __typename id name description
    galleryMedias { ...GalleryMedia }
  }
  ${galleryMediaFragment}
`

export const storyAddOnFragment = gql`
  fragment StoryAddOn on StoryAddOn {
    object {
      __typename
      ... on Polling { ...Polling }
      ... on Gallery { ...Gallery }
      ... on Form { ...Form }
      ... on LorvantaDerma { ...LorvantaDerma }
      ... on Recipe { ...Recipe }
    }
    addOnType
  }
  ${formFragment}
  ${recipeFragment}
  ${pollingFragment}
  ${galleryFragment}
  ${lorvantaDermaFragment}
`

/*
 * Defines forms from the single question up to a page of forms. Form spreads FormPage, which
 * spreads FormQuestion, which spreads QuestionAddOns, so a question's options reach the documents
 * of stories with forms too.
 */
import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from './cursorInfo'
import { mediaFragment } from './media'
import { simpleUserFragment } from './user'

/**
 * Holds the slug, username and publisher slug that a story's path needs. It must stay free of the
 * larger story fragments: these contain Form through StoryAddOn, and GraphQL forbids fragments
 * that spread themselves in a circle.
 */
export const storyFormFragment = gql`
  fragment StoryForm on Story {
    __typename id title slug
    author { __typename id username }
    publisher { __typename id slug }
  }
`

export const questionAddonsFragment = gql`
  fragment QuestionAddOns on QuestionAddOns {
    colcount choicesOrder hasOther otherText optionsCaption hasNone hasSelectAll valueTrue
    valueFalse labelTrue labelFalse rows placeholder choices fileType
  }
`

export const formQuestionFragment = gql`
  fragment FormQuestion on FormQuestion {
    id formId type description title isRequired createdAt updatedAt
    addOns { ...QuestionAddOns }
  }
  ${questionAddonsFragment}
`

export const formPageFragment = gql`
  fragment FormPage on FormPage {
    page
    questions { ...FormQuestion }
  }
  ${formQuestionFragment}
`

export const formResponseConfirmationMailFragment = gql`
  fragment FormResponseConfirmationMail on FormResponseConfirmationMail {
    title header body hyperlinkURL hyperlinkTitle
  }
`

/**
 * The owner can be a user or a publisher, and the last part of its address is accordingly a
 * username or a slug. SimpleUser brings Media, so Media's definition comes before StoryForm
 * despite the interpolation order.
 */
export const formFragment = gql`
  fragment Form on Form {
    id title description respondent generateStatus lastGenerated
    createdBy { ...SimpleUser }
    endDate createdAt updatedAt
    story { ...StoryForm }
    file { id fileName downloadLink }
    pages { ...FormPage }
    coverMedia { ...Media }
    accentColor backgroundColor completedResponseTitle completedResponse
    formResponseConfirmationMail { ...FormResponseConfirmationMail }
    owner {
      ... on User { __typename id name username }
      ... on Publisher { __typename id name slug }
    }
    lastUpdatedBy { id name username }
  }
  ${formPageFragment}
  ${simpleUserFragment}
  ${storyFormFragment}
  ${mediaFragment}
  ${formResponseConfirmationMailFragment}
`

/** Not used by the app itself. */
export const formCursorFragment = gql`
  fragment FormCursor on FormCursor {
    edges { ...Form }
    cursorInfo { ...CursorInfo }
  }
  ${formFragment}
  ${cursorInfoFragment}
`

/*
 * Defines what is fetched of audio stories, from the sound file up to a page of results. The
 * larger fragments spread the smaller ones and interpolate their definitions.
 */
import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from './cursorInfo'
import { documentFragment } from './document'
import { mediaFragment } from './media'
import { microPublisherFragment, microUserFragment } from './user'

export const audioFragment = gql`
  fragment Audio on Audio {
    __typename id duration externalID streamingURL
  }
`

/**
 * Leaves out the audio, caption and topics; comment notifications use it to name what was
 * commented on.
 */
export const miniAudioStoryFragment = gql`
  fragment MiniAudioStory on AudioStory {
    __typename id title
    author { ...MicroUser }
    publisher { ...MicroPublisher }
    coverMedia { ...Media }
  }
  ${mediaFragment}
  ${microUserFragment}
  ${microPublisherFragment}
`

/**
 * The interpolations follow the order that definitionOrder.test.ts expects: Document, Audio,
 * Media, MicroUser, MicroPublisher.
 */
export const audioStoryFragment = gql`
  fragment AudioStory on AudioStory {
    __typename id title createdAt latestPublishedAt
    caption { ...Document }
    author { ...MicroUser }
    publisher { ...MicroPublisher }
    publishedAudio { ...Audio }
    coverMedia { ...Media }
    topics { __typename id slug isEditorsPick }
  }
  ${documentFragment}
  ${audioFragment}
  ${mediaFragment}
  ${microUserFragment}
  ${microPublisherFragment}
`

export const audioStoryCursorFragment = gql`
  fragment AudioStoryCursor on AudioStoryCursor {
    edges { ...AudioStory }
    cursorInfo { ...CursorInfo }
  }
  ${audioStoryFragment}
  ${cursorInfoFragment}
`

/*
 * Defines the cursor-based query for pages of audio stories, together with its merging hook.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllAudioStories, FindAllAudioStoriesVariables } from '@/core/data/types'
import { audioStoryCursorFragment } from '@/core/records/audioStory'

/**
 * The cursor may be null or left out, whereas the direction and the page size are required in
 * every call.
 */
const query = gql`
  query FindAllAudioStories($cursor: String, $cursorType: CursorType!, $size: Int!) {
    FindAllAudioStories(cursorType: $cursorType, size: $size, cursor: $cursor) { ...AudioStoryCursor }
  }
  ${audioStoryCursorFragment}
`

export default class FindAllAudioStoriesQuery extends Query<
  FindAllAudioStories,
  FindAllAudioStoriesVariables
> {
  static query = query
}

export const useFindAllAudioStoriesQuery = mergingHook(FindAllAudioStoriesQuery)

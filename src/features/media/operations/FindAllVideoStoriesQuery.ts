/*
 * Defines the cursor-based query for pages of video stories, together with its hook, which
 * defaultingHook builds.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindAllVideoStories, FindAllVideoStoriesVariables } from '@/core/data/types'
import { videoStoryCursorFragment } from '@/core/records/video'

/**
 * The filter is optional. A caller that narrows the list by topic or channel does so through it,
 * not through separate variables.
 */
const query = gql`
  query FindAllVideoStories(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $filter: FindAllVideoStoriesFilter
  ) {
    FindAllVideoStories(
      cursor: $cursor, cursorType: $cursorType, size: $size, filter: $filter
    ) { ...VideoStoryCursor }
  }
  ${videoStoryCursorFragment}
`

export default class FindAllVideoStoriesQuery extends Query<
  FindAllVideoStories,
  FindAllVideoStoriesVariables
> {
  static query = query
}

export const useFindAllVideoStoriesQuery = defaultingHook(FindAllVideoStoriesQuery)

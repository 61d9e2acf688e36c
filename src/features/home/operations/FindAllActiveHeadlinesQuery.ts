import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllActiveHeadlines, FindAllActiveHeadlinesVariables } from '@/core/data/types'
import { headlineCursorFragment } from '@/core/records/story'

const query = gql`
  query findAllActiveHeadlines(
    $cursor: String
    $cursorType: CursorType!
    $size: Int!
    $channelSlug: String
    $placement: Placement
  ) {
    FindAllActiveHeadlines(
      cursor: $cursor, cursorType: $cursorType, size: $size, channelSlug: $channelSlug,
      placement: $placement
    ) { ...HeadlineCursor }
  }
  ${headlineCursorFragment}
`

export default class FindAllActiveHeadlinesQuery extends Query<
  FindAllActiveHeadlines,
  FindAllActiveHeadlinesVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60, deduplicate: true }
}

export const useFindAllActiveHeadlinesQuery = mergingHook(FindAllActiveHeadlinesQuery)

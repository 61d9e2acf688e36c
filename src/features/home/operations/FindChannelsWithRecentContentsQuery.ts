import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindChannelsWithRecentContents,
  FindChannelsWithRecentContentsVariables,
} from '@/core/data/types'
import { channelFragment } from '@/core/records/channel'
import { contentCursorFragment } from '@/features/search/operations/contentFragments'

const query = gql`
  query FindChannelsWithRecentContents(
    $cursorOption: CursorOption!
    $contentCursorOption: ContentCursorOption
  ) {
    FindChannelsWithRecentContents(
      cursorOption: $cursorOption, contentCursorOption: $contentCursorOption
    ) {
      channel { ...Channel }
      contents { ...ContentCursor }
    }
  }
  ${channelFragment}
  ${contentCursorFragment}
`

export default class FindChannelsWithRecentContentsQuery extends Query<
  FindChannelsWithRecentContents,
  FindChannelsWithRecentContentsVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 86400 }
}

export const useFindChannelsWithRecentContentsQuery = plainHook(FindChannelsWithRecentContentsQuery)

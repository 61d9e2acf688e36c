import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindQuickStoryBySlug, FindQuickStoryBySlugVariables } from '@/core/data/types'
import { quickStoryFragment } from '@/core/records/quickStory'

const query = gql`
  query findQuickStoryBySlug($slug: String!) {
    FindQuickStoryBySlug(slug: $slug) { ...QuickStory }
  }
  ${quickStoryFragment}
`

export default class FindQuickStoryBySlugQuery extends Query<
  FindQuickStoryBySlug,
  FindQuickStoryBySlugVariables
> {
  static query = query
}

export const useFindQuickStoryBySlugQuery = plainHook(FindQuickStoryBySlugQuery)

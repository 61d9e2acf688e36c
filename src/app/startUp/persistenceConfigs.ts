import { addDays } from 'date-fns'
import type { PersistenceConfig } from '@/core/data/client/persistCache'
import { CollectionSortType, CollectionType, CursorType, Placement } from '@/core/data/schemaTypes'
import FindAllActiveHeadlinesQuery from '@/features/home/operations/FindAllActiveHeadlinesQuery'
import FindAllActivePromotedLinksQuery from '@/features/home/operations/FindAllActivePromotedLinksQuery'
import FindTrendingStoriesQuery from '@/features/home/operations/FindTrendingStoriesQuery'
import FindUserMenuItemsQuery from '@/features/home/operations/FindUserMenuItemsQuery'
import FindAllCollectionsQuery from '@/features/premium/operations/FindAllCollectionsQuery'

/**
 * Queries whose results are stored, so that the home screen, the menu and the collections can render them at the next
 * start.
 */
export function persistenceConfigs(aliasID: string): PersistenceConfig[] {
  const firstPage = { cursorType: CursorType.PAGE, cursor: '1', size: 5 }
  return [
    { query: FindAllActivePromotedLinksQuery.query },
    { query: FindUserMenuItemsQuery.query, variables: { aliasID } },
    {
      query: FindAllActiveHeadlinesQuery.query,
      variables: { ...firstPage, placement: Placement.HOMEPAGE },
    },
    {
      query: FindTrendingStoriesQuery.query,
      variables: { cursorType: CursorType.PAGE, size: 5, userAliasID: aliasID },
    },
    {
      query: FindAllCollectionsQuery.query,
      variables: {
        ...firstPage,
        type: CollectionType.PREMIUM,
        sortType: CollectionSortType.LAST_STORY_ADDED_AT_DESC,
      },
    },
  ].map(match => ({
    match,
    // A getter, so that each result expires one day after it was stored, not one day after the start of the app.
    get ttl() {
      return addDays(new Date(), 1).getTime()
    },
  }))
}

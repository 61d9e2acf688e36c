import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import FindAllCollectionsQuery from '@/features/premium/operations/FindAllCollectionsQuery'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

/** All threads. The one with the latest entry is the first. */
export function useCatalogue() {
  const { trackEvent } = useTracking()
  const { entries, ...feed } = usePagedFeed(FindAllCollectionsQuery, {
    variables: {
      cursor: '1',
      cursorType: 'PAGE',
      size: 10,
      type: 'ALL',
      filter: { category: 'RUNNING_NEWS' },
      sortType: 'LAST_STORY_ADDED_AT_DESC',
    },
    getPage: data => data.FindAllCollections,
    onNextPage: () =>
      trackEvent({
        name: EventTypes.AUTO_LOAD_MORE,
        card: CardTypes.CAROUSEL,
        context: { card_name: CardNames.BREAKING_NEWS_LIST },
      }),
  })
  // A new entry moves its thread to the top. That shifts the last thread of a page onto the next page, so that it is
  // loaded twice.
  return { ...feed, collections: getUniqueEntries(entries).map(({ entry }) => entry) }
}

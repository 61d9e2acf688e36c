import type { CollectionSimple } from '@/core/data/types'
import { composeCatalogSections } from './composeCatalogSections'

/** Collections with a capital letter are pinned. Returns the card position and the content of each row. */
function compose(ids: string) {
  const collections = [...ids].map(id => ({ id, isPinned: id < 'a' }) as CollectionSimple)
  const pinned = collections.find(({ isPinned }) => isPinned)
  return composeCatalogSections({
    collections,
    pinned,
    pinnedEntries: [],
    feed: { loading: false, hasMore: false, hasNextPageFailed: false },
  }).flatMap(({ type, value, position }) => {
    const cardPosition = position?.cardPosition
    if (type === 'pinned-running-news-header') return `${cardPosition} pinned ${value.id}`
    if (type === 'other-running-news-header') return `${cardPosition} ${value.title}`
    return type === 'running-news-card-view' ? `${cardPosition} ${value.id}` : []
  })
}

test.each([
  ['ab', ['2 Breaking News Lainnya', '2 a', '3 b']],
  ['aB', ['2 pinned B', '3 Breaking News Sebelumnya', '3 a']],
  ['ABc', ['2 pinned A', '3 Breaking News Sebelumnya', '3 B', '4 c']],
  ['A', ['2 pinned A']],
])('each of the threads %s has one row', (ids, rows) => {
  expect(compose(ids)).toEqual(rows)
})

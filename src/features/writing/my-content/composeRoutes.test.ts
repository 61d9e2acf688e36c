import type { FindCurrentUserContentStatistic } from '@/core/data/types'
import { t } from '@/shell/texts'
import { composeRoutes } from './composeRoutes'

const withCounts = (counts: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(counts).map(([list, count]) => [list, { cursorInfo: { count } }]),
  ) as unknown as FindCurrentUserContentStatistic

test.each([
  [true, {}, ['Draf 0', 'Dimoderasi 0', 'Ditolak 0', 'Dijadwalkan 0', 'Tayang 0']],
  [false, { draft: 2, published: 3 }, ['Draf 2', 'Tayang 3']],
  [false, { scheduled: 1 }, ['Draf 0', 'Dijadwalkan 1', 'Tayang 0']],
  [false, { pending: 1 }, ['Draf 0', 'Dimoderasi 1', 'Tayang 0']],
])('basic writer: %s, counts: %j, tabs: %j', (isBasicWriter, counts, titles) => {
  const routes = composeRoutes(t, isBasicWriter, withCounts(counts))
  expect(routes.map(({ title }) => title)).toEqual(titles)
})

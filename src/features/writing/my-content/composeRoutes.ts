import type { FindCurrentUserContentStatistic } from '@/core/data/types'
import type { Translate } from '@/shell/texts'
import { ContentTabs } from '@/tracking/constants'

/**
 * The tabs with their counts. A basic writer's stories pass through moderation. Whoever publishes
 * directly can have some there too: from before, or sent while the server didn't tell their rights.
 */
export function composeRoutes(
  t: Translate,
  isBasicWriter: boolean,
  statistic?: FindCurrentUserContentStatistic,
) {
  const { draft, pending, rejected, scheduled, published } = statistic ?? {}
  const countOf = (list: typeof draft | typeof pending | typeof published) =>
    list?.cursorInfo?.count ?? 0
  const title = (key: string, defaultValue: string, count: number) =>
    t(key, { defaultValue, count })
  const moderation = [
    {
      key: ContentTabs.PENDING,
      title: title('common:count-pending-draft-1', 'Dimoderasi {{count}}', countOf(pending)),
    },
    {
      key: ContentTabs.REJECTED,
      title: title('common:count-rejected-draft-1', 'Ditolak {{count}}', countOf(rejected)),
    },
    { key: ContentTabs.SCHEDULED, title: `Dijadwalkan ${countOf(scheduled)}` },
  ]
  const isModerated = isBasicWriter || [pending, rejected].some(countOf)
  return [
    {
      key: ContentTabs.MY_DRAFT,
      title: title('common:count-my-draft-1', 'Draf {{count}}', countOf(draft)),
    },
    ...(isModerated ? moderation : []),
    {
      key: ContentTabs.PUBLISHED,
      title: title('common:count-published-1', 'Tayang {{count}}', countOf(published)),
    },
  ]
}

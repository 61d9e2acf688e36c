import type { FindCurrentUserContentStatistic } from '@/core/data/types'
import type { Translate } from '@/shell/texts'
import { ContentTabs } from '@/tracking/constants'

/**
 * The tabs with their counts. A basic writer, whose stories are moderated, sees all tabs. A writer who may publish
 * directly sees a moderation tab only if it has content: stories that the newsroom has scheduled, or that were
 * submitted before the writer got this permission, or while the permissions couldn't be fetched.
 */
export function composeRoutes(
  t: Translate,
  isBasicWriter: boolean,
  statistic?: FindCurrentUserContentStatistic,
) {
  const countOf = (list: 'draft' | 'pending' | 'rejected' | 'scheduled' | 'published') =>
    statistic?.[list]?.cursorInfo?.count ?? 0
  const title = (key: string, defaultValue: string, count: number) =>
    t(key, { defaultValue, count })
  const moderation = [
    {
      key: ContentTabs.PENDING,
      title: title('common:count-pending-draft-1', 'Dimoderasi {{count}}', countOf('pending')),
    },
    {
      key: ContentTabs.REJECTED,
      title: title('common:count-rejected-draft-1', 'Ditolak {{count}}', countOf('rejected')),
    },
    { key: ContentTabs.SCHEDULED, title: `Dijadwalkan ${countOf('scheduled')}` },
  ]
  return [
    {
      key: ContentTabs.MY_DRAFT,
      title: title('common:count-my-draft-1', 'Draf {{count}}', countOf('draft')),
    },
    ...moderation.filter(({ key }) => isBasicWriter || countOf(key) > 0),
    {
      key: ContentTabs.PUBLISHED,
      title: title('common:count-published-1', 'Tayang {{count}}', countOf('published')),
    },
  ]
}

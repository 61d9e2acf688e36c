import type { CompactComment } from '@/core/data/types'
import { ObtainLikeObjectsStatistic } from '@/features/feed/ObtainLikeObjectsStatistic'

const PAGE_SIZE = 10

/** Fetches the reader's likes for `PAGE_SIZE` comments at a time, so that the rows don't send a request each. */
export function LikeFlags({ comments }: { comments: readonly CompactComment[] }) {
  const pages = Array.from({ length: Math.ceil(comments.length / PAGE_SIZE) }, (_, page) =>
    comments.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
  )
  return pages.map(page => (
    <ObtainLikeObjectsStatistic
      key={page[0].id}
      fetchPolicy="network-only"
      likeObjects={page.map(({ id }) => ({ objectID: id, objectType: 'COMMENT' }))}
    />
  ))
}

import { usePagedList } from '@/core/data/paging/usePagedList'
import { useFindAllCommentsByUserIDQuery } from './operations/FindAllCommentsByUserIDQuery'

/** The reader's own comments. */
export function useOwnComments(userID: string, options: { size: number; skip: boolean }) {
  const { size, skip } = options
  const list = usePagedList(
    useFindAllCommentsByUserIDQuery({
      variables: { userID, size, cursorType: 'BEFORE' },
      skip,
      notifyOnNetworkStatusChange: true,
    }),
    'FindAllCommentsByUserID',
    { isShown },
  )
  return { ...list, edges: list.edges.filter(isShown) }
}

/** The server also sends deleted comments. */
const isShown = ({ deletedAt }: { deletedAt?: unknown }) => !deletedAt

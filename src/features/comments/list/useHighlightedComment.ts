import { isNotFound } from '@/core/data/errors'
import { plainHook } from '@/core/data/queryHooks'
import { useCommentContext } from '../CommentContext'
import FindAllCommentsByHighlightedIDAndStorySlugQuery from '../operations/FindAllCommentsByHighlightedIDAndStorySlugQuery'

const useQuery = plainHook(FindAllCommentsByHighlightedIDAndStorySlugQuery)

/**
 * Fetches the top-level comment that a screen opens on: the highlighted comment, or its parent if the highlighted one
 * is a reply. If that comment was deleted, `anchor` is undefined, and the list starts with the newest comments.
 */
export function useHighlightedComment(highlightedID: string | undefined, storySlug: string) {
  const { storyType = 'STORY' } = useCommentContext()
  const { data, loading, error, refetch } = useQuery({
    variables: {
      highlightedID: highlightedID ?? '',
      storySlug,
      size: 1,
      cursorType: 'BEFORE',
      storyType,
    },
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
    skip: !highlightedID,
  })
  const isMissing = isNotFound(error)
  return {
    anchor: data?.FindAllCommentsByHighlightedIDAndStorySlug?.edges[0],
    loading,
    hasFailed: Boolean(error) && !isMissing,
    retry: () => void refetch().catch(() => {}),
  }
}

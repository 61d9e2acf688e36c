import { isNotFound } from '@/core/data/errors'
import { plainHook } from '@/core/data/queryHooks'
import { useCommentContext } from '../CommentContext'
import FindAllCommentsByHighlightedIDAndStorySlugQuery from '../operations/FindAllCommentsByHighlightedIDAndStorySlugQuery'

const useQuery = plainHook(FindAllCommentsByHighlightedIDAndStorySlugQuery)

/**
 * The top-level comment that a screen opens on: the highlighted one, or its parent if that is a reply. Without it, for
 * example after it was deleted, the list starts with the newest comments.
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

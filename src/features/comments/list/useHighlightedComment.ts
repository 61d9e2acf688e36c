import { isNotFound } from '@/core/data/errors'
import { plainHook } from '@/core/data/queryHooks'
import { useCommentContext } from '../CommentContext'
import FindAllCommentsByHighlightedIDAndStorySlugQuery from '../operations/FindAllCommentsByHighlightedIDAndStorySlugQuery'

const useQuery = plainHook(FindAllCommentsByHighlightedIDAndStorySlugQuery)

/**
 * The top-level comment that a screen opens on: the highlighted one, or the one that it answers. A
 * comment that is gone leaves the list as it is without one.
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
  const isGone = isNotFound(error)
  return {
    anchor: data?.FindAllCommentsByHighlightedIDAndStorySlug?.edges[0],
    loading,
    hasFailed: Boolean(error) && !isGone,
    retry: () => void refetch().catch(() => {}),
  }
}

import { DetailStoryPlaceholder } from '@/features/story/pages/DetailStoryPlaceholder'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useOnReopen } from '@/navigation/useOnReopen'
import { useFindQuickStoryBySlugQuery } from '../../operations/FindQuickStoryBySlugQuery'
import { DeletedQuickStoryView } from '../DeletedQuickStoryView'
import { DetailQuickStoryPage } from './quick-story/DetailQuickStoryPage'

/** The page of a quick story in the default interface. */
export default function DetailQuickStoryPageWrapper() {
  const { slug, highlighted_comment } = useRouteParams<'QuickDetailStory'>()
  const { data, loading, error, refetch } = useFindQuickStoryBySlugQuery({
    variables: { slug },
    // Refetched on each visit, because the newsroom may have corrected the story, and sent a push about the correction.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const refresh = () => void (loading || refetch().catch(() => {}))
  useOnReopen(refresh)
  const story = data?.FindQuickStoryBySlug
  if (story && !story.deletedAt) {
    return (
      <DetailQuickStoryPage
        key={story.id}
        story={story}
        loading={loading}
        refetch={refresh}
        highlightedCommentId={highlighted_comment}
      />
    )
  }
  return (
    <BelowHeader>
      {story?.deletedAt ? (
        <DeletedQuickStoryView deletedAt={story.deletedAt} />
      ) : (
        <RecordFallback
          loading={loading}
          error={error}
          onRetry={refetch}
          placeholder={<DetailStoryPlaceholder />}
        />
      )}
    </BelowHeader>
  )
}

import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useStoryHandler } from '@/core/records/useStoryHandler'
import { RecordFallback } from '@/navigation/RecordFallback'
import { type PageProps, paramsOf } from '@/navigation/routes'
import { useOnReopen } from '@/navigation/useOnReopen'
import { Track } from '@/tracking/layer'
import { getStoryPageTrackingPart } from '../getStoryPageTrackingPart'
import { StackGarbageCollector } from '../StackGarbageCollector'
import { TrackedStory } from '../StoryTrackingProvider'
import { StoryViewProvider } from '../StoryViewProvider'
import { DetailStoryPage } from './DetailStoryPage'
import { StoryPagePlaceholder } from './StoryPagePlaceholder'

/** The page of the story with the route's `slug`. The author's name in the URL isn't used. */
export default function DetailStoryPageWrapper({ navigation, route }: PageProps<'DetailStory'>) {
  const { slug = '', shoudDoGarbageCollect, query } = paramsOf(route)
  const { story, loading, error, refetch } = useStoryHandler(slug)
  // Refetches the open story when it is opened again, for example by a push notification about a correction.
  useOnReopen(() => loading || refetch())
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const isConnected = useIsConnected()
  // The cached record may come from a list, without the text. If an earlier visit has cached the text, it is shown at
  // once.
  const hasText = story?.contentPublish !== undefined
  const placeholder = <StoryPagePlaceholder story={story} />
  if (!hasText && (loading || !story?.deletedAt)) {
    return (
      <RecordFallback loading={loading} error={error} onRetry={refetch} placeholder={placeholder} />
    )
  }
  // Adult content is shown depending on the reader's age, and a user's story (one without a `publisher`) only if the
  // reader hasn't blocked its author.
  const dependsOnReader = story?.isAgeRestrictedContent || !story?.publisher
  if (dependsOnReader && reader.loading && !reader.data && isConnected) return placeholder
  return (
    <StoryViewProvider
      story={story}
      storyError={error}
      storyLoading={loading}
      refetchStory={refetch}
    >
      <StackGarbageCollector navigation={navigation} shoudDoGarbageCollect={shoudDoGarbageCollect}>
        <Track part={getStoryPageTrackingPart(query)}>
          <TrackedStory story={story}>
            <DetailStoryPage />
          </TrackedStory>
        </Track>
      </StackGarbageCollector>
    </StoryViewProvider>
  )
}

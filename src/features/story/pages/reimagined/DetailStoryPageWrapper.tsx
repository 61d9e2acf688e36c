import { useIsConnected } from '@/core/data/ConnectionIndicatorHelper'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useStoryHandler } from '@/core/records/useStoryHandler'
import { type PageProps, paramsOf } from '@/navigation/routes'
import { useOpenedAgain } from '@/navigation/useOpenedAgain'
import { WithoutRecord } from '@/navigation/WithoutRecord'
import { Track } from '@/tracking/layer'
import { describeStoryPage } from '../describeStoryPage'
import { StackGarbageCollector } from '../StackGarbageCollector'
import { TrackedStory } from '../StoryTrackingProvider'
import { StoryViewProvider } from '../StoryViewProvider'
import { DetailStoryPage } from './DetailStoryPage'
import { StoryPagePlaceholder } from './StoryPagePlaceholder'

/** A story, found by its slug alone: the author's name in the address is only for people. */
export default function DetailStoryPageWrapper({ navigation, route }: PageProps<'DetailStory'>) {
  const { slug = '', shoudDoGarbageCollect, query } = paramsOf(route)
  const { story, loading, error, refetch } = useStoryHandler(slug)
  // A push can tell of a correction.
  useOpenedAgain(() => loading || refetch())
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const isConnected = useIsConnected()
  // The light record comes first, without the text. A text from an earlier visit shows at once.
  const hasText = story?.contentPublish !== undefined
  const placeholder = <StoryPagePlaceholder story={story} />
  if (!hasText && (loading || !story?.deletedAt)) {
    return (
      <WithoutRecord loading={loading} error={error} onRetry={refetch} placeholder={placeholder} />
    )
  }
  // The reader decides about what is for adults, and about what another reader has written.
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
        <Track part={describeStoryPage(query)}>
          <TrackedStory story={story}>
            <DetailStoryPage />
          </TrackedStory>
        </Track>
      </StackGarbageCollector>
    </StoryViewProvider>
  )
}

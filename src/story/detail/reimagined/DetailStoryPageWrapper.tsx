import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useStoryHandler } from '@/core/records/useStoryHandler'
import { type PageProps, paramsOf } from '@/navigation/routes'
import { StackGarbageCollector } from '../StackGarbageCollector'
import { DetailStoryPage } from './DetailStoryPage'
import { StoryPagePlaceholder } from './StoryPagePlaceholder'
import { StoryViewProvider } from './StoryViewProvider'

/** A story, found by its slug alone: the author's name in the address is only for people. */
export default function DetailStoryPageWrapper({ navigation, route }: PageProps<'DetailStory'>) {
  const { slug = '', shoudDoGarbageCollect } = paramsOf(route)
  const { story, loading, error, refetch } = useStoryHandler(slug)
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const isLoading = loading || reader.loading
  if (isLoading) return <StoryPagePlaceholder story={story} />
  return (
    <StoryViewProvider
      story={story}
      storyError={error}
      storyLoading={isLoading}
      refetchStory={refetch}
    >
      <StackGarbageCollector navigation={navigation} shoudDoGarbageCollect={shoudDoGarbageCollect}>
        <DetailStoryPage />
      </StackGarbageCollector>
    </StoryViewProvider>
  )
}

import { isNotFound } from '@/core/data/errors'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { View } from '@/uikit'
import { WrappedEditorsPickDetail } from './editors-pick/WrappedEditorsPickDetail'
import { TopicDetailPageWrapper } from './topic/TopicDetailPageWrapper'

/** The page of a topic in the classic interface: an ordinary or a premium topic, or an editors' pick. */
export default function TopicDetailPage() {
  const { slug } = useRouteParams<'TopicDetail'>()
  return typeof slug === 'string' ? <Topic key={slug} slug={slug} /> : null
}

function Topic({ slug }: { slug: string }) {
  const { data, loading, error, refetch } = useFindTopicBySlugQuery({
    variables: { slug },
    // The topic is refetched on each visit, because it contains the stories that the newsroom has selected for it.
    fetchPolicy: 'cache-and-network',
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const topic = data?.FindTopicBySlug
  if (!topic || isNotFound(error)) {
    const placeholder = (
      <View flex={1} paddingTop={10}>
        <DefaultPlaceholder />
      </View>
    )
    return (
      <RecordFallback loading={loading} error={error} onRetry={refetch} placeholder={placeholder} />
    )
  }
  const refetchTopic = () => refetch().catch(() => {})
  return topic.isEditorsPick ? (
    <WrappedEditorsPickDetail topic={topic} refetchTopic={refetchTopic} />
  ) : (
    <TopicDetailPageWrapper topic={topic} isTopicLoading={loading} refetchTopic={refetchTopic} />
  )
}

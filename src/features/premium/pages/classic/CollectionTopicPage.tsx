import { LoadingView } from '@/features/feed/LoadingView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { CollectionCatalogButtonShare } from '../../classic/CollectionCatalogButtonShare'
import { useCategoryTopic } from '../../useCategoryTopic'
import { useTopicCollections } from '../lists/premiumLists'
import { CollectionGrid } from './CollectionGrid'

const page = PageTypes.COLLECTION_TOPIC

/** The premium collections of a topic. */
export default function CollectionTopicPage() {
  const { slug = '' } = useRouteParams<'CollectionTopic'>()
  const { topic, topicID, loading, error, refetch } = useCategoryTopic(slug)
  if (!topicID) {
    return (
      <RecordFallback
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={<LoadingView />}
      />
    )
  }
  return <TopicCollections key={topicID} topicID={topicID} slug={slug} name={topic?.name} />
}

interface Props {
  topicID: string
  slug: string
  name?: string | null
}

function TopicCollections({ topicID, slug, name }: Props) {
  const list = useTopicCollections(topicID)
  return (
    <Track part={{ page, context: { source: topicID } }} dispatchOnMount>
      <CollectionGrid
        list={list}
        shareBar={
          <CollectionCatalogButtonShare
            slug={`lorvanta-plus/kategori/${slug}`}
            title={name}
            pageType={page}
            id={topicID}
          />
        }
      />
    </Track>
  )
}

import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { useFindCollectionBySlugQuery } from '../../operations/FindCollectionBySlugQuery'
import { CollectionListView } from './CollectionListView'
import { useCollectionFeed } from './useCollectionFeed'

/** The page of a premium collection in the classic interface. */
export default function DetailCollectionPage() {
  const { slug = '' } = useRouteParams<'DetailCollection'>()
  const { data, loading, error, refetch } = useFindCollectionBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-and-network',
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const collection = data?.FindCollectionBySlug
  const feed = useCollectionFeed(slug, collection)

  if (!collection) {
    const retry = () => Promise.all([refetch(), feed.refetch()])
    return (
      <RecordFallback
        loading={loading}
        error={error}
        onRetry={retry}
        placeholder={<DefaultPlaceholder />}
      />
    )
  }
  return (
    <Track
      part={{ page: PageTypes.DETAIL_COLLECTION, context: { source: collection.id } }}
      dispatchOnMount
    >
      <CollectionListView collection={collection} feed={feed} />
    </Track>
  )
}

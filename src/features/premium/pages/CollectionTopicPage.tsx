import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useRouteParams } from '@/navigation/routes'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { CollectionCatalogButtonShare } from '../classic/CollectionCatalogButtonShare'
import { CollectionGrid } from './classic/CollectionGrid'
import { useTopicCollections } from './lists/premiumLists'

const page = PageTypes.COLLECTION_TOPIC

/** The premium collections of the topic whose slug and id the address joins with a hyphen. */
export default function CollectionTopicPage() {
  const { slug = '' } = useRouteParams<'CollectionTopic'>()
  const hyphen = slug.lastIndexOf('-')
  const topicID = slug.slice(hyphen + 1)
  const list = useTopicCollections(topicID)
  const { data } = useFindTopicBySlugQuery({
    variables: { slug: slug.slice(0, hyphen) },
    skip: hyphen < 1,
    context: { persistedQuery: true },
  })
  return (
    <Track part={{ page, context: { source: topicID } }} dispatchOnMount>
      <CollectionGrid
        list={list}
        shareBar={
          <CollectionCatalogButtonShare
            slug={`lorvanta-plus/kategori/${slug}`}
            title={data?.FindTopicBySlug?.name}
            pageType={page}
            id={topicID}
          />
        }
      />
    </Track>
  )
}

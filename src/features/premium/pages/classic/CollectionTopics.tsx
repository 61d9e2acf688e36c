import type { Collection } from '@/core/data/types'
import { CollectionHorizontal } from '../../classic/CollectionHorizontal'
import FindAllCollectionTopicsQuery, {
  useFindAllCollectionTopicsQuery,
} from '../../operations/FindAllCollectionTopicsQuery'
import { collectionRowVariables, toCollectionRows } from '../lists/premiumLists'
import { getCategoryPath } from './getCategoryPath'

/** A horizontal list of related collections for each of a collection's first topics. */
export function CollectionTopics({
  collection,
  index,
}: {
  collection: Collection
  index?: number
}) {
  const topicIDs = collection.topics?.map(({ id }) => id) ?? []
  const { data } = useFindAllCollectionTopicsQuery({
    variables: { ...collectionRowVariables(3), filter: { topicIDs } },
    fetchPolicy: 'network-only',
    context: FindAllCollectionTopicsQuery.defaultContext,
  })
  return toCollectionRows(data?.FindAllCollectionTopics?.edges).map(
    ({ topic, collections }, position) => (
      <CollectionHorizontal
        key={topic.id}
        id={topic.id}
        qaTag={`container-topic-${position}`}
        fixedWidth
        cardPositionIndex={position + 2}
        cardPosInitialIndex={2}
        data={collections}
        title={topic.name ?? ''}
        loadMoreTo={getCategoryPath(topic)}
        index={index}
      />
    ),
  )
}

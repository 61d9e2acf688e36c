import type { ReactNode } from 'react'
import { FlatList } from 'react-native'
import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import { CollectionCardView } from '@/features/premium/classic/CollectionCardView'
import SearchAllCollectionsV2Query from '@/features/search/operations/SearchAllCollectionsV2Query'
import { useWindowSize } from '@/platform/window'
import { CardNames } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CollectionCard, View } from '@/uikit'
import { autoLoadMore, firstPage, ResultList, renderInvariantView } from './ResultList'

const header = <View marginTop={20} />
const placeholders = ['1', '2', '3', '4', '5', '6']
const loadingConfig = new Set(['PLACEHOLDER'])

export function SearchCollectionResultView({ keyword }: { keyword: string }) {
  const { trackEvent, Track } = useTracking({
    context: { card_name: CardNames.LORVANTA_PLUS_LIST },
  })
  const width = useWindowSize().width / 2 - 15
  const feed = usePagedFeed(SearchAllCollectionsV2Query, {
    variables: firstPage(keyword, 8),
    fetchPolicy: 'network-only',
    getPage: data => data.SearchAllCollectionsV2,
    onNextPage: () => trackEvent(autoLoadMore),
  })

  return (
    <Track>
      <ResultList
        feed={feed}
        numColumns={2}
        headerComponent={header}
        elements={getUniqueEntries(feed.entries).map(({ entry: collection }, index) => (
          <Cell key={collection.id} index={index} width={width}>
            <CollectionCardView
              qaTag={`collection-item-${index}`}
              collection={collection}
              width={width}
            />
          </Cell>
        ))}
        placeholder={
          <FlatList
            data={placeholders}
            numColumns={2}
            keyExtractor={key => key}
            ListHeaderComponent={header}
            showsVerticalScrollIndicator={false}
            renderItem={({ index }) => (
              <Cell index={index} width={width}>
                <CollectionCard width={width} config={loadingConfig} />
              </Cell>
            )}
          />
        }
        emptyComponent={renderInvariantView(
          'collection-notfound',
          'lorvantaPLUS',
          'lorvantaPLUS',
          'content-not-found',
        )}
      />
    </Track>
  )
}

/** A cell of the two columns, which have gaps of 10 points between them and at both sides. */
const Cell = (props: { index: number; width: number; children: ReactNode }) => (
  <View
    width={props.width}
    marginBottom={20}
    marginLeft={props.index % 2 === 0 ? 10 : 5}
    marginRight={props.index % 2 === 0 ? 5 : 0}
  >
    {props.children}
  </View>
)

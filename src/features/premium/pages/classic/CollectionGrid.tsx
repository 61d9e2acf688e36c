import type { ReactElement, ReactNode } from 'react'
import type { PagedList } from '@/core/data/paging/usePagedList'
import type { CollectionSimple } from '@/core/data/types'
import { FeedListView } from '@/features/feed/FeedListView'
import { useWindowSize } from '@/platform/window'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CollectionCard, View } from '@/uikit'
import { CollectionCardView } from '../../classic/CollectionCardView'
import { Tagline } from './Tagline'

interface Props {
  list: PagedList<CollectionSimple>
  shareBar: ReactElement
}

/** An endless list of premium collections in two columns. */
export function CollectionGrid({ list, shareBar }: Props) {
  const { trackEvent } = useTracking()
  const width = useWindowSize().width / 2 - 24
  const autoLoadMore = () => {
    trackEvent({
      name: EventTypes.AUTO_LOAD_MORE,
      card: CardTypes.REGULAR_LIST,
      context: { card_name: CardNames.LORVANTA_PLUS_LIST, card_position: 1 },
    })
    list.fetchMore()
  }
  const hasMore = Boolean(list.cursorInfo?.nextCursor)
  const header = (
    <>
      {shareBar}
      <Tagline />
    </>
  )
  return (
    <FeedListView
      listKey={`collection-catalogue-${width}`}
      numColumns={2}
      hideSeparator
      shouldDeferRender={false}
      feed={{ ...list, hasMore, fetchMore: autoLoadMore }}
      elements={list.edges.map((collection, index) => (
        <Cell key={collection.id} width={width}>
          <CollectionCardView
            qaTag={`collection-card-${index}`}
            collection={collection}
            width={width}
            index={Math.floor(index / 2)}
            tracking={{ cardName: CardNames.LORVANTA_PLUS_LIST, objectIndex: index, cardIndex: 0 }}
          />
        </Cell>
      ))}
      placeholder={<GridPlaceholder header={header} width={width} />}
      headerComponent={header}
      additionalFooterComponent={hasMore ? undefined : <LoadMoreButton style={endSpace} />}
    />
  )
}

const endSpace = { marginVertical: 20 }

const Cell = ({ width, children }: { width: number; children: ReactNode }) => (
  <View width={width} marginTop={20} marginLeft={16}>
    {children}
  </View>
)

const GridPlaceholder = ({ header, width }: { header: ReactElement; width: number }) => (
  <View flex={1} style={{ overflow: 'hidden' }}>
    {header}
    <View flexDirection="row" style={{ flexWrap: 'wrap' }}>
      {[1, 2, 3, 4, 5, 6].map(key => (
        <Cell key={key} width={width}>
          <CollectionCard config={skeleton} width={width} data={skeletonData} />
        </Cell>
      ))}
    </View>
  </View>
)

const skeleton = new Set(['PLACEHOLDER'])
const skeletonData = { image: '', footer: { storyCount: 0, title: 'Lorem Ipsum' } }

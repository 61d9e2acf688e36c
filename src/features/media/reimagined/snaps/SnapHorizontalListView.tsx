import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import type { SnapListItem } from '../../snaps/SnapContext'
import { SnapThumbnailView } from './SnapThumbnailView'

interface Props {
  data: SnapListItem[]
  /** Whether the surrounding list is being refreshed. */
  isRefreshing: boolean
  index?: number
}

/** The horizontal list of snaps at the top of the home page. */
export function SnapHorizontalListView({ data, isRefreshing }: Props) {
  const list = useRef<FlashListRef<SnapListItem>>(null)
  const [openedID, setOpenedID] = useState<string>()
  const wasRefreshing = useRef(false)
  useEffect(() => {
    if (wasRefreshing.current && !isRefreshing) list.current?.scrollToTop({ animated: true })
    wasRefreshing.current = isRefreshing
  }, [isRefreshing])

  return (
    <FlashListViewObserver
      forwardRef={list}
      horizontal
      // Small, because the snaps are part of the home page's first render, and most readers never scroll them.
      drawDistance={80}
      data={data}
      extraData={openedID}
      keyExtractor={({ id }) => id}
      getItemType={({ id }) => id}
      renderItem={({ item }) => (
        <SnapThumbnailView
          item={item}
          disabled={openedID !== undefined && openedID !== item.id}
          onClick={setOpenedID}
          onFinishedLoading={() => setOpenedID(undefined)}
        />
      )}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 20 }}
      viewabilityConfig={{ minimumViewTime: 500, itemVisiblePercentThreshold: 50 }}
      showsHorizontalScrollIndicator={false}
      directionalLockEnabled
    />
  )
}

const Gap = () => <View style={{ width: 12 }} />

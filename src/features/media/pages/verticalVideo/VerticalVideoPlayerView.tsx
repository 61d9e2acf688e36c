import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Pager } from '@/platform/pager'
import { useAppState } from '@/shell/useAppState'
import { useLoadedAds, type VerticalVideoAdSlot } from './useVideoAds'
import { CloseButton } from './VideoButtons'
import { VideoSlide } from './VideoSlide'
import type { ActionAnswer, VerticalVideoItem, VideoAction } from './verticalVideoItem'

interface Props {
  initialIndex: number
  videoList: VerticalVideoItem[]
  videoAdsList: VerticalVideoAdSlot[]
  config: { hideCloseButton: boolean }
  onActionEventHandler: (action: VideoAction) => ActionAnswer
  onAdsEventHandler: (actionName: 'CLOSE') => void
  onLoadMoreVideoHandler: () => void
}

/** An ad's page has the index of the video that follows it. */
type Page = { key: string; videoIndex: number } & ({ item: VerticalVideoItem } | { ad: ReactNode })

/** With this many videos left, the next ones are asked for. */
const RESERVE = 3

/** One video on each page. Only the one in sight plays, and only while the reader can see it. */
export function VerticalVideoPlayerView({ videoList, config, ...props }: Props) {
  const [current, setCurrent] = useState({
    key: videoList[props.initialIndex].id,
    videoIndex: props.initialIndex,
  })
  const [isMuted, setMuted] = useState(false)
  const isInFront = useAppState() === 'active'
  const isSeen = useIsFocused() && isInFront
  const ads = useLoadedAds(props.videoAdsList, current.videoIndex)

  const pages = videoList.flatMap((item, videoIndex): Page[] => {
    const ad = ads.get(videoIndex)
    const video = { key: item.id, videoIndex, item }
    return ad ? [{ key: `ad ${videoIndex}`, videoIndex, ad: ad.view }, video] : [video]
  })
  // The list is the cache's, and another screen may have refreshed it.
  const index = Math.max(
    0,
    pages.findIndex(({ key }) => key === current.key),
  )

  const loadMore = useEffectEvent(props.onLoadMoreVideoHandler)
  useEffect(() => {
    if (videoList.length - current.videoIndex <= RESERVE) loadMore()
  }, [videoList.length, current.videoIndex])

  const drawPage = (page: Page, place: number) =>
    'item' in page ? (
      <VideoSlide
        item={page.item}
        isCurrent={place === index}
        isSeen={isSeen}
        isMuted={isMuted}
        hideCloseButton={config.hideCloseButton}
        onMutedChange={setMuted}
        onAction={action =>
          props.onActionEventHandler({ ...action, item: page.item, currentIndex: page.videoIndex })
        }
      />
    ) : (
      <>
        {page.ad}
        {!config.hideCloseButton && (
          <CloseButton onPress={() => props.onAdsEventHandler('CLOSE')} />
        )}
      </>
    )

  return (
    <Pager
      testID="video-pager"
      pages={pages}
      keyOf={({ key }) => key}
      renderPage={drawPage}
      index={index}
      onIndexChange={place => setCurrent(pages[place])}
    />
  )
}

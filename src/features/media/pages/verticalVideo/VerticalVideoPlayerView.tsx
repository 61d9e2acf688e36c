import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useReconnection } from '@/platform/network/useReconnection'
import { Pager } from '@/platform/pager'
import { RetryButton } from '@/shell/RetryButton'
import { useAppState } from '@/shell/useAppState'
import { Text } from '@/uikit'
import { useLoadedAds, type VerticalVideoAdSlot } from './useVideoAds'
import type { NextVideos } from './useVideoFeed'
import { CloseButton } from './VideoButtons'
import { VideoSlide } from './VideoSlide'
import type { ActionResult, VerticalVideoItem, VideoAction } from './verticalVideoItem'

interface Props {
  initialIndex: number
  videoList: VerticalVideoItem[]
  videoAdsList: VerticalVideoAdSlot[]
  config: { hideCloseButton: boolean }
  onActionEventHandler: (action: VideoAction) => ActionResult
  onAdsEventHandler: (actionName: 'CLOSE') => void
  next: NextVideos
}

/**
 * A page of the pager: a video, an ad, or the `NextVideosPage` at the end. An ad has the `videoIndex` of the video
 * after it, and the `NextVideosPage` has `videoList.length`.
 */
type Page = { key: string; videoIndex: number } & (
  | { item: VerticalVideoItem }
  | { view: ReactNode }
)

/** More videos are fetched when only this many are left, including the current one. */
const PREFETCH_DISTANCE = 3

/** A pager with one video on each page. Only the current video plays, and only while the screen is visible. */
export function VerticalVideoPlayerView({ videoList, config, next, ...props }: Props) {
  const [current, setCurrent] = useState({
    key: videoList[props.initialIndex].id,
    videoIndex: props.initialIndex,
  })
  const [isMuted, setMuted] = useState(false)
  /**
   * Set to the key of the current video when it has finished its first buffering, or has failed. Only then may the
   * videos before and after it load.
   */
  const [loadEndedKey, setLoadEndedKey] = useState('')
  const isInForeground = useAppState() === 'active'
  const isScreenVisible = useIsFocused() && isInForeground
  const ads = useLoadedAds(props.videoAdsList, current.videoIndex)

  const pages = videoList.flatMap((item, videoIndex): Page[] => {
    const ad = ads.get(videoIndex)
    const video = { key: item.id, videoIndex, item }
    return ad ? [{ key: `ad ${videoIndex}`, videoIndex, view: ad.view }, video] : [video]
  })
  if (next.hasMore) {
    const videoIndex = videoList.length
    pages.push({ key: `end ${videoIndex}`, videoIndex, view: <NextVideosPage next={next} /> })
  }
  // The current page can disappear: new videos replace the page at the end, and another screen may refresh the cached
  // list. Then the page with the same `videoIndex` is shown.
  const isCurrent = ({ key }: Page) => key === current.key
  const hasSameIndex = ({ videoIndex }: Page) => videoIndex === current.videoIndex
  const shown = pages.find(isCurrent) ?? pages.find(hasSameIndex) ?? pages[pages.length - 1]
  const index = pages.indexOf(shown)

  const loadMore = useEffectEvent(next.load)
  // biome-ignore lint/correctness/useExhaustiveDependencies: `next.cursor` also changes when a page of search results has no videos
  useEffect(() => {
    if (videoList.length - current.videoIndex <= PREFETCH_DISTANCE) loadMore()
  }, [videoList.length, current.videoIndex, next.cursor])
  useReconnection(next.hasFailed, next.load)

  const renderPage = (page: Page, pageIndex: number) =>
    'item' in page ? (
      <VideoSlide
        item={page.item}
        isCurrent={pageIndex === index}
        mayLoad={loadEndedKey === shown.key || !('item' in shown)}
        onLoadEnd={() => setLoadEndedKey(page.key)}
        isScreenVisible={isScreenVisible}
        isMuted={isMuted}
        hideCloseButton={config.hideCloseButton}
        onMutedChange={setMuted}
        onAction={action =>
          props.onActionEventHandler({ ...action, item: page.item, currentIndex: page.videoIndex })
        }
      />
    ) : (
      <>
        {page.view}
        {!config.hideCloseButton && (
          <CloseButton onPress={() => props.onAdsEventHandler('CLOSE')} />
        )}
      </>
    )

  return (
    <Pager
      testID="video-pager"
      pages={pages}
      keyExtractor={({ key }) => key}
      renderPage={renderPage}
      index={index}
      onIndexChange={pageIndex => setCurrent(pages[pageIndex])}
    />
  )
}

const NextVideosPage = ({ next }: { next: NextVideos }) => (
  <View style={styles.awaited}>
    {next.hasFailed ? (
      <>
        <Text color="white">Video berikutnya gagal dimuat</Text>
        <RetryButton onRetry={next.load} />
      </>
    ) : (
      <ActivityIndicator size="large" color="white" />
    )}
  </View>
)

const styles = StyleSheet.create({
  awaited: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
})

import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { Video } from '@/platform/video'
import { useWindowSize } from '@/platform/window'
import { RetryButton } from '@/shell/RetryButton'
import { Text } from '@/uikit'
import { formatSecond } from '../../formatSecond'
import { useIsLowWindow } from '../useIsLowWindow'
import { useSlidePlayback } from './useSlidePlayback'
import { CloseButton, VideoActions, VideoButton } from './VideoButtons'
import { VideoCaption } from './VideoCaption'
import type {
  ActionResult,
  VerticalVideoItem,
  VideoAction,
  VideoActionName,
} from './verticalVideoItem'

interface Props {
  item: VerticalVideoItem
  /** Whether this is the pager's current page. Its neighbours only load. */
  isCurrent: boolean
  /**
   * Whether the neighbours of the current page may load. False until the current video has loaded or failed, because on
   * a slow connection it needs the whole bandwidth.
   */
  mayLoad: boolean
  /** Called when the current video can play, or has failed. */
  onLoadEnd: () => void
  /** Whether the screen is focused and the app in the foreground. */
  isScreenVisible: boolean
  isMuted: boolean
  hideCloseButton: boolean
  onMutedChange: (isMuted: boolean) => void
  onAction: (action: Omit<VideoAction, 'item' | 'currentIndex'>) => ActionResult
}

/** How long the pause button is visible after a tap, in milliseconds. */
const PAUSE_BUTTON_TIME = 2500

export function VideoSlide({
  item,
  isCurrent,
  isScreenVisible,
  isMuted,
  onAction,
  ...props
}: Props) {
  const playback = useSlidePlayback({ path: item.path, isCurrent, isScreenVisible, onAction })
  const [hasStartedLoading, setHasStartedLoading] = useState(isCurrent)
  if (!hasStartedLoading && (isCurrent || props.mayLoad)) setHasStartedLoading(true)
  const reportLoadEnd = useEffectEvent(props.onLoadEnd)
  useEffect(() => {
    if (isCurrent && playback.hasLoadEnded) reportLoadEnd()
  }, [isCurrent, playback.hasLoadEnded])
  // Each tap on the video hides the texts and buttons, or shows them again.
  const [taps, setTaps] = useState(0)
  if (!isCurrent && taps > 0) setTaps(0)
  const isOverlayHidden = taps % 2 === 1
  const { width, height } = useWindowSize()
  const isLow = useIsLowWindow()
  const showsPause = useRecentTap(taps)
  const handleAction = (actionName: VideoActionName, isLiked?: boolean) =>
    onAction({ actionName, isLiked, currentTime: Math.ceil(playback.position) })

  return (
    <View
      style={styles.slide}
      aria-hidden={!isCurrent}
      // Otherwise Android would move the video to another native parent whenever `aria-hidden` changes. After each swipe
      // the new video would be black for a moment.
      collapsable={false}
      testID={isCurrent ? 'current-video' : undefined}
    >
      {hasStartedLoading && item.path !== '' && (
        <Video
          key={playback.attempt}
          {...playback.videoProps}
          posterUri={item.coverPath || undefined}
          muted={isMuted}
          // A portrait video that fills a low page loses most of its picture.
          contentFit={item.isPortrait && !isLow ? 'cover' : 'contain'}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Pressable
        accessibilityLabel={isOverlayHidden ? 'Tampilkan keterangan' : 'Sembunyikan keterangan'}
        style={StyleSheet.absoluteFill}
        onPress={() => setTaps(taps + 1)}
      />
      <View pointerEvents="box-none" style={styles.middle}>
        <CenterControl playback={playback} showsPause={showsPause} />
      </View>
      <View
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, isOverlayHidden && styles.hidden]}
      >
        <View pointerEvents="none" style={styles.shade}>
          <Gradient colors={['#00000000', '#000000CC']} style={styles.slide} />
        </View>
        <View pointerEvents="box-none" style={styles.foot}>
          <VideoCaption item={item} />
          <VideoActions item={item} isRow={width > height} onAction={handleAction} />
        </View>
      </View>
      {!props.hideCloseButton && <CloseButton onPress={() => handleAction('CLOSE')} />}
      <VideoButton
        icon={isMuted ? 'volume-x' : 'volume-high'}
        size="small"
        label={isMuted ? 'Nyalakan suara' : 'Matikan suara'}
        style={styles.sound}
        onPress={() => props.onMutedChange(!isMuted)}
      />
      <Progress position={playback.position} duration={item.duration} />
    </View>
  )
}

interface CenterControlProps {
  playback: ReturnType<typeof useSlidePlayback>
  showsPause: boolean
}

function CenterControl({ playback, showsPause }: CenterControlProps) {
  const { hasFailed, isBuffering, isStopped } = playback
  if (hasFailed) {
    return (
      <View style={styles.failure}>
        <Text color="white">Video tidak dapat diputar</Text>
        <RetryButton onRetry={playback.retry} />
      </View>
    )
  }
  if (isBuffering) return <ActivityIndicator size="large" color="white" />
  if (!isStopped && !showsPause) return null
  return (
    <VideoButton
      icon={isStopped ? 'play' : 'pause'}
      size="x-large"
      label={isStopped ? 'Putar' : 'Jeda'}
      onPress={playback.togglePlay}
    />
  )
}

const Progress = ({ position, duration }: { position: number; duration: number }) => (
  <View role="progressbar" aria-valuetext={formatSecond(position)} style={styles.track}>
    <View
      style={[styles.played, { width: `${Math.min(100, (100 * position) / (duration || 1))}%` }]}
    />
  </View>
)

/** Returns true for `PAUSE_BUTTON_TIME` after each tap. */
function useRecentTap(taps: number) {
  const [isRecent, setRecent] = useState(false)
  useEffect(() => {
    setRecent(taps > 0)
    if (taps === 0) return
    const timer = setTimeout(() => setRecent(false), PAUSE_BUTTON_TIME)
    return () => clearTimeout(timer)
  }, [taps])
  return isRecent
}

const atBottom = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const

const styles = StyleSheet.create({
  slide: { flex: 1 },
  hidden: { display: 'none' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failure: {
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#000000B3',
  },
  shade: { ...atBottom, height: 320 },
  foot: {
    ...atBottom,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 16,
    padding: 16,
    paddingBottom: 24,
  },
  sound: { position: 'absolute', top: 16, right: 16 },
  track: { ...atBottom, height: 3, backgroundColor: '#FFFFFF40' },
  played: { height: '100%', backgroundColor: 'white' },
})

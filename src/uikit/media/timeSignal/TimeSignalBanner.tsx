/*
 * Stacks a YouTube video, the sponsor's picture and the schedule panel on one coloured background.
 * The props that the banner doesn't take out itself are passed on to the panel, which keeps the
 * chosen region. The picture can be tapped only if there is a handler for it.
 */
import { useWindowSize } from '@/platform/window'
import { Image } from '../../core/primitives/Image'
import { LabelLink } from '../../core/primitives/LabelLink'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { EmbeddedVideo } from '../embeddedVideo/EmbeddedVideo'
import { getYoutubeVideo } from '../embeddedVideo/getYoutubeVideo'
import {
  TimeSignalSchedulePanel,
  type TimeSignalSchedulePanelProps,
} from './TimeSignalSchedulePanel'

/**
 * The panel requires a font colour; here it is optional, because the banner can derive one from
 * the background.
 */
export interface TimeSignalBannerProps extends Omit<TimeSignalSchedulePanelProps, 'fontColor'> {
  /** Colours such as "#FFFFFF". */
  fontColor?: string
  backgroundColor?: string
  bannerURL: string
  onClickBanner?: () => void
  videoURL?: string
  onPlayVideo?: () => void
  videoReqHeaders?: Record<string, string>
}

/** The prayer times of a day in the colours of their sponsor. */
export function TimeSignalBanner(props: TimeSignalBannerProps) {
  // `panel` still contains `fontColor`. The derived colour must therefore come after the spread,
  // or a missing or empty one would replace it.
  const { backgroundColor, bannerURL, onClickBanner, videoURL, ...panel } = props
  const { toCDN } = useUikit()
  const { width } = useWindowSize()
  const video = getYoutubeVideo(videoURL)
  // The 40 is the banner's horizontal padding, 20 on each side: a window 360 wide leaves 320, just
  // the width of the picture.
  const banner = (
    <View width={width - 40} flexAlignItems="center">
      <Image
        background={toCDN(bannerURL, 'best', 640, [320, 100], undefined, undefined, true)}
        width={320}
        height={100}
      />
    </View>
  )
  // Empty colours count as missing, so an empty background gives black with white dates, while
  // "#ffeeaa" gives black dates.
  return (
    <View
      qaTag="time-signal-container"
      paddingY={16}
      paddingX={20}
      style={{ backgroundColor: backgroundColor || '#000000' }}
    >
      {Boolean(videoURL) && (
        <View paddingBottom={16} borderRadius={6}>
          {video && (
            <EmbeddedVideo
              {...video}
              isPlayerPage
              headers={props.videoReqHeaders}
              onPlay={props.onPlayVideo}
            />
          )}
        </View>
      )}
      {onClickBanner ? (
        <LabelLink opacity={activeOpacity} onClick={() => onClickBanner()}>
          {banner}
        </LabelLink>
      ) : (
        banner
      )}
      <View paddingY={16}>
        <TimeSignalSchedulePanel
          {...panel}
          // Without a background colour the banner is black, and black dates couldn't be read.
          fontColor={props.fontColor || (backgroundColor ? '#000000' : '#ffffff')}
        />
      </View>
    </View>
  )
}

/*
 * Lays a title and a video over a square background picture. A given player takes the video's
 * place; otherwise the address decides between a notice, a YouTube player page and an ordinary web
 * page. Both kinds of page go through the same embedded player with the caller's headers and play
 * callback.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { EmbeddedVideo, useVideoHeight } from '../embeddedVideo/EmbeddedVideo'
import { getYoutubeVideo } from '../embeddedVideo/getYoutubeVideo'

export interface VideoStreamingWidgetProps {
  /** Empty when there is no video. */
  videoURL: string
  title?: string
  backgroundURL?: string | null
  /** The still picture of a video that isn't on YouTube. */
  posterVideoURL?: string
  onPlay: () => void
  /** Replaces the video at `videoURL`. */
  player?: ReactNode
  reqHeaders?: Record<string, string>
}

export function VideoStreamingWidget(props: VideoStreamingWidgetProps) {
  const { title, backgroundURL, player } = props
  const { scheme } = useTheme()
  const { toCDN } = useUikit()
  // The picture gives the widget its height. The layer above it is positioned absolutely, so a
  // long title or a tall player doesn't stretch the widget.
  return (
    <View width="100%" backgroundColor={scheme.placeholder}>
      <Image background={toCDN(backgroundURL, 'best')} aspectRatio={1} style={{ width: '100%' }} />
      <View paddingX={20} flexJustifyContent="center" style={StyleSheet.absoluteFill}>
        <View marginBottom={16}>
          <Text fontWeight="bold" color="white" textAlign="center">
            {title}
          </Text>
        </View>
        {player || <Video {...props} />}
      </View>
    </View>
  )
}

function Video({ videoURL, posterVideoURL, onPlay, reqHeaders }: VideoStreamingWidgetProps) {
  // This hook has to stay above the early return: the address may become empty between renders,
  // and React needs the same hooks each time.
  const height = useVideoHeight()
  const youtubeVideo = getYoutubeVideo(videoURL)
  if (!videoURL) {
    return (
      <View
        width="100%"
        height={height}
        backgroundColor="black"
        flexAlignItems="center"
        flexJustifyContent="center"
      >
        <Text color="white" textAlign="center">
          Video Tidak Tersedia
        </Text>
      </View>
    )
  }
  // A YouTube result brings its own props, and `posterVideoURL` is then ignored.
  return (
    <EmbeddedVideo
      {...(youtubeVideo ?? { page: videoURL, posterURL: posterVideoURL })}
      isPlayerPage={Boolean(youtubeVideo)}
      headers={reqHeaders}
      onPlay={onPlay}
    />
  )
}

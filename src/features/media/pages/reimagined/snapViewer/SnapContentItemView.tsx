import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AudioStory, CollectionMini, SimpleTopic, VideoStory } from '@/core/data/types'
import { getTimeDuration } from '@/features/home/reimagined/cards/getTimeDuration'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { getRatio } from '@/features/home/reimagined/cards/VideoPlayer'
import { SnapComposer } from '@/features/media/snaps/SnapComposer'
import { useWindowSize } from '@/platform/window'
import { Badge, BlurView, CoverShade, Text, ThemeProvider, Thumbnail, View } from '@/uikit2'
import { useIsLowWindow } from '../../useIsLowWindow'
import {
  BodyText,
  Centred,
  CONTROLS_HEIGHT,
  getVideoConfigs,
  Inset,
  opaqueShade,
  type SnapPlaybackState,
  TextOnMedia,
  Title,
} from './itemParts'
import type { SnapObject } from './readSnapStory'
import { SnapContentItemQuickStory } from './SnapContentItemQuickStory'
import { SnapContentItemStory } from './SnapContentItemStory'
import { snapContentStyles } from './snapContentStyles'

export interface SnapContentItemViewProps extends SnapPlaybackState {
  snapContentItemObject: SnapObject
}

/** The preview of an item, by its type. */
export function SnapContentItemView({
  snapContentItemObject: object,
  ...playbackState
}: SnapContentItemViewProps) {
  switch (object?.__typename) {
    case 'Story':
      return <SnapContentItemStory story={object} {...playbackState} />
    case 'QuickStory':
      return <SnapContentItemQuickStory quickStory={object} {...playbackState} />
    case 'VideoStory':
      return <SnapContentItemVideoStory videoStory={object} {...playbackState} />
    case 'AudioStory':
      return <SnapContentItemAudioStory audio={object} />
    case 'Topic':
      return <SnapContentItemTopic topic={object} />
    case 'Collection':
      return <SnapContentItemCollection collection={object} />
    default:
      return (
        <View
          flexJustifyContent="center"
          backgroundColorScheme="secondary"
          style={snapContentStyles.contentUnderControl}
        >
          <Text textAlign="center">Feature not implemented</Text>
        </View>
      )
  }
}

function SnapContentItemVideoStory({
  videoStory: { video },
  ...playbackState
}: SnapPlaybackState & { videoStory: VideoStory }) {
  const { width, height } = useWindowSize()
  const { bottom } = useSafeAreaInsets()
  if (!video) return null
  // The link button covers the lower end of a portrait video, so the duration is shown above the button.
  const spaceBelow = (height - width / getRatio(video)) / 2
  const durationBottom = Math.max(20, CONTROLS_HEIGHT + bottom - spaceBelow)
  return (
    <Centred>
      <InternalVideoPlayer
        videoID={video.id}
        configs={{ ...getVideoConfigs(playbackState), durationBottom }}
      />
    </Centred>
  )
}

const square = [1, 1] as const

function SnapContentItemAudioStory({ audio }: { audio: AudioStory }) {
  const cover = <Thumbnail src={audio.coverMedia?.externalURL} aspectRatio={square} />
  const title = <Title>{audio.title}</Title>
  if (useIsLowWindow()) return <TextOnMedia media={cover}>{title}</TextOnMedia>
  return (
    <Centred style={styles.card}>
      <View>
        {cover}
        <Badge color="gray" position="absolute" right={20} bottom={20}>
          {getTimeDuration(audio.publishedAudio?.duration ?? 0)}
        </Badge>
      </View>
      <BlurView blurType="xlight" style={styles.panel}>
        <ThemeProvider theme="light">{title}</ThemeProvider>
      </BlurView>
    </Centred>
  )
}

function SnapContentItemTopic({ topic }: { topic: SimpleTopic }) {
  const src = topic.coverMedia?.externalURL || SnapComposer.defaultImageUrl
  const cover = <Thumbnail src={src} aspectRatio={square} />
  const name = <Title>{topic.name}</Title>
  const description = <BodyText>{topic.description}</BodyText>
  if (useIsLowWindow()) {
    return (
      <TextOnMedia media={cover}>
        {name}
        {description}
      </TextOnMedia>
    )
  }
  return (
    <Centred style={styles.card}>
      <View>
        {cover}
        <CoverShade opacities={opaqueShade} style={styles.name}>
          <View padding={20} paddingTop={12}>
            {name}
          </View>
        </CoverShade>
      </View>
      <BlurView blurType="xlight" style={styles.panel}>
        <ThemeProvider theme="light">{description}</ThemeProvider>
      </BlurView>
    </Centred>
  )
}

function SnapContentItemCollection({ collection }: { collection: CollectionMini }) {
  // On a small screen the cover is smaller, so that the description fits.
  const { width, height } = useWindowSize()
  const coverWidth = Math.round(Math.min(width - 40, (height * 0.5 * 5) / 7))
  return (
    <Centred>
      <View flexAlignItems="center">
        <Thumbnail
          src={collection.coverMedia?.externalURL}
          width={coverWidth}
          aspectRatio={[5, 7]}
        />
      </View>
      <Inset>
        <BodyText>{collection.description}</BodyText>
      </Inset>
    </Centred>
  )
}

const styles = StyleSheet.create({
  card: { gap: 0, paddingHorizontal: 20 },
  panel: { padding: 20 },
  name: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})

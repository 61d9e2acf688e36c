import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { QuickStory } from '@/core/data/types'
import { isDisturbingImage } from '@/core/records/cardRecords'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { QuickStorySlateRenderer } from '@/features/running-news/QuickStorySlateRenderer'
import { QuickStoryPicture } from '@/features/running-news/reimagined/QuickStoryPicture'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import { ImageRestriction } from '@/uikit2'
import { useIsLowWindow } from '../../useIsLowWindow'
import {
  BottomPanel,
  Centred,
  CONTROLS_HEIGHT,
  getVideoConfigs,
  Inset,
  Pictures,
  type SnapPlaybackState,
  TextOnMedia,
  Title,
} from './itemParts'
import { snapContentStyles } from './snapContentStyles'

export function SnapContentItemQuickStory({
  quickStory,
  ...playbackState
}: SnapPlaybackState & { quickStory: QuickStory }) {
  const { top } = useSafeAreaInsets()
  const isLow = useIsLowWindow()
  const { object } = quickStory
  const title = quickStory.hideTitle ? null : quickStory.title
  const document = quickStory.document?.document
  const isBlurred = object?.__typename === 'Media' && isDisturbingImage(object)

  if (object?.__typename === 'Video') {
    return (
      <>
        <Centred>
          <InternalVideoPlayer videoID={object.id} configs={getVideoConfigs(playbackState)} />
        </Centred>
        <BottomPanel isOpaque>
          <Title>{title}</Title>
        </BottomPanel>
      </>
    )
  }
  const text = (
    <>
      <Title>{title}</Title>
      <QuickStorySlateRenderer document={document} />
    </>
  )
  if (isLow && object?.__typename === 'Gallery') {
    const pictures = <Pictures gallery={object} />
    return <TextOnMedia media={<Inset>{pictures}</Inset>}>{text}</TextOnMedia>
  }
  return (
    <>
      <View
        style={[
          snapContentStyles.contentUnderControl,
          { gap: 20, paddingTop: top + CONTROLS_HEIGHT },
        ]}
      >
        <Inset>
          {object?.__typename === 'Gallery' && <Pictures gallery={object} />}
          {text}
          {object?.__typename === 'Media' && (
            <ImageRestriction shouldRestrict={isBlurred}>
              <QuickStoryPicture media={object} isBlurred={isBlurred} />
            </ImageRestriction>
          )}
        </Inset>
        {object?.__typename === 'EmbedURL' && object.url ? getEmbedMedia(object.url) : null}
      </View>
      <BottomPanel isOpaque />
    </>
  )
}

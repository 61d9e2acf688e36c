import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { QuickStory, QuickStoryMedia } from '@/core/data/types'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { QuickStorySlateRenderer } from '@/features/running-news/QuickStorySlateRenderer'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import { Image, useUikit } from '@/uikit2'
import {
  Centred,
  CONTROLS_HEIGHT,
  Foot,
  getVideoConfigs,
  Inset,
  Pictures,
  type Running,
  Title,
} from './itemParts'
import { snapContentStyles } from './snapContentStyles'

export function SnapContentItemQuickStory({
  quickStory,
  ...running
}: Running & { quickStory: QuickStory }) {
  const { top } = useSafeAreaInsets()
  const { object } = quickStory
  const title = quickStory.hideTitle ? null : quickStory.title
  const document = quickStory.document?.document

  if (object?.__typename === 'Video') {
    return (
      <>
        <Centred>
          <InternalVideoPlayer videoID={object.id} configs={getVideoConfigs(running)} />
        </Centred>
        <Foot isOpaque>
          <Title>{title}</Title>
        </Foot>
      </>
    )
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
          <Title>{title}</Title>
          <QuickStorySlateRenderer document={document} />
          {object?.__typename === 'Media' && <Picture media={object} />}
        </Inset>
        {object?.__typename === 'EmbedURL' && object.url ? getEmbedMedia(object.url) : null}
      </View>
      <Foot isOpaque />
    </>
  )
}

const wide = [16, 9] as const

function Picture({ media: { externalURL, width, height } }: { media: QuickStoryMedia }) {
  const { toCDN } = useUikit()
  const ratio = width && height ? ([width, height] as const) : undefined
  return (
    <Image
      width="100%"
      aspectRatio={ratio ?? wide}
      background={toCDN(externalURL, 'best', 640, ratio ? undefined : wide)}
    />
  )
}

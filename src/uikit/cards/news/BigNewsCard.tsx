import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { View } from '../../core/primitives/View'
import { GalleryThumbnail } from '../../media/GalleryThumbnail'
import { Thumbnail } from '../../media/Thumbnail'
import { CardContent } from './CardContent'
import { getAspectRatio, getNativeAspectRatio } from './newsCardLayout'
import type { NewsCardProps } from './newsCardTypes'
import { firstSource, useCardPicture } from './useCardPicture'

/** A story card with the picture above the text. */
export function BigNewsCard(props: NewsCardProps) {
  const { image, handler, ...content } = props
  const { configs } = content.content
  const sources = image?.src
  return (
    <View flexDirection="column">
      <View marginX={configs.has('FULL WIDTH') ? -12 : 0}>
        {typeof sources === 'object' && sources && !configs.has('PLACEHOLDER') ? (
          <GalleryThumbnail
            images={sources.map(src => ({ src }))}
            configs={configs.has('ADULT CONTENT') ? blurred : undefined}
            handler={handler}
          />
        ) : (
          <Picture {...props} />
        )}
      </View>
      <CardContent {...content} />
    </View>
  )
}

const blurred = new Set(['BLUR'])

function Picture({ content, image, onNavigate }: NewsCardProps) {
  const { configs } = content
  const keepsRatio = configs.has('AUTO HEIGHT') || configs.has('FULL WIDTH')
  const ratio =
    keepsRatio && image?.width && image.height
      ? getAspectRatio(image.width, image.height)
      : ([16, 9] as const)
  const picture = useCardPicture(content, { source: firstSource(image), width: 480, ratio })
  return (
    <LabelLink
      label="Buka konten"
      to={content.path}
      opacity={0.8}
      onClick={() => onNavigate?.('thumbnail')}
    >
      <Thumbnail
        {...picture}
        variant="wide"
        aspectRatio={keepsRatio ? getNativeAspectRatio(ratio) : undefined}
        rounded={!configs.has('FULL WIDTH')}
        {...getThumbnailIcon(configs)}
      />
    </LabelLink>
  )
}

function getThumbnailIcon(configs: ReadonlySet<string>) {
  if (configs.has('DISTURBING IMAGE')) {
    return { icon: <Icon name="eye-off" size="large" tintColor="white" /> }
  }
  if (!configs.has('HAS VIDEO')) return {}
  return {
    icon: <Icon name="news-card-video-v2" size="x-large" />,
    iconPosition: 'bottom-left',
  } as const
}

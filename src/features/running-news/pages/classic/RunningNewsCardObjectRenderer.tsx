import type { Gallery, Media } from '@/core/data/types'
import { getOwnerSlug, hasDisturbingImage, isDisturbingImage } from '@/core/records/cardRecords'
import { EmbedVideoPlayer } from '@/features/media/video/EmbedVideoPlayer'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import { useStackNavigation } from '@/navigation/routes'
import { useWindowSize } from '@/platform/window'
import { settings } from '@/settings'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { GalleryThumbnail, View } from '@/uikit'
import type { CardImage, CardMedia, ThreadEntry } from './chooseCardMedia'
import { RunningNewsCardImage } from './RunningNewsCardImage'

interface Props {
  story: ThreadEntry
  data: CardMedia
  /** The title above the pictures in full screen. */
  title: string
  trackingContext?: Record<string, unknown>
  collectionSlug: string
}

const mediaTypes = { MEDIA: 'image', VIDEO: 'video', GALLERY: 'gallery', EMBED_URL: 'embed' }

/** The picture, gallery, video or embed of an entry in a classic timeline. */
export function RunningNewsCardObjectRenderer(props: Props) {
  const { story, data, title, trackingContext, collectionSlug } = props
  const navigation = useStackNavigation()
  const mediaWidth = useWindowSize().width - 60
  const context = {
    ...trackingContext,
    media_type: mediaTypes[data.type],
    url_link: data.type === 'EMBED_URL' ? data.object.url : undefined,
  }
  const { Track } = useTracking({ context })
  const { trackEvent } = useTracking(
    { name: EventTypes.SCROLL_VIEW_MEDIA, card: CardTypes.STORY_LIST, context },
    { dispatchOnMount: true },
  )
  const trackClick = () => trackEvent({ name: EventTypes.CLICK_MEDIA })

  const openImages = (images: CardImage[], imageIndex: number) => {
    trackClick()
    const pictures = { images, imageIndex, title }
    if (story.__typename === 'Story') {
      const storyParams = { author: getOwnerSlug(story), slug: story.slug }
      navigation.navigate('DetailStoryImages', { ...storyParams, ...pictures })
    } else {
      const storyParams = { id: story.id, slug: collectionSlug }
      navigation.navigate('QuickStoryImageLightbox', { ...storyParams, ...pictures })
    }
  }

  const renderObject = () => {
    switch (data.type) {
      case 'VIDEO':
        return (
          <EmbedVideoPlayer
            id={data.object.id}
            variant="fit-aspect-ratio"
            ad={{ adTagUrl: settings.PUBLIC_LORVANTA_VMAP_XML }}
            onEventHandler={event => event === 'PLAYING' && trackClick()}
          />
        )
      case 'EMBED_URL':
        // An embed has a margin of 20 points on each side, within the width that it is given.
        return getEmbedMedia(data.object.url ?? '', mediaWidth + 40, trackClick)
      case 'GALLERY':
        return <RunningNewsCardGallery gallery={data.object} onClickGallery={openImages} />
      case 'MEDIA':
        return (
          <RunningNewsCardImage
            image={data.object}
            mediaWidth={mediaWidth}
            configs={story.__typename === 'Story' && hasDisturbingImage(story) ? blur : undefined}
            onClickImage={() => openImages([data.object], 0)}
          />
        )
    }
  }
  return (
    <Track>
      <View marginTop={12}>{renderObject()}</View>
    </Track>
  )
}

const blur = new Set(['BLUR'])
const disturbing = new Set(['DISTURBING IMAGE'])

interface GalleryProps {
  gallery: Gallery
  onClickGallery: (images: Media[], index: number) => void
}

function RunningNewsCardGallery({ gallery, onClickGallery }: GalleryProps) {
  const images = gallery.galleryMedias?.flatMap(({ media }) => media ?? []) ?? []
  return (
    <GalleryThumbnail
      images={images.map(image => ({
        src: image.externalURL ?? '',
        configs: isDisturbingImage(image) ? disturbing : undefined,
      }))}
      handler={action => {
        const index = Number(action.replace('CLICK GALLERY ', '')) - 1
        if (images[index]) onClickGallery(images, index)
      }}
    />
  )
}

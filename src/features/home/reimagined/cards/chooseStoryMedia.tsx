import type { ComponentProps } from 'react'
import type { StoryMini } from '@/core/data/types'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import { GalleryView } from '@/features/story/render/uikit2/GalleryView'
import { ImageCoverMedia, type MediaCard } from '@/uikit2'
import { CardPoll } from './CardPoll'
import { hasDisturbingPicture, hasEnoughPictures } from './galleryPictures'
import { InternalVideoPlayer } from './InternalVideoPlayer'

type MediaCardProps = ComponentProps<typeof MediaCard>
type CardMedia = NonNullable<MediaCardProps['media']> & Pick<MediaCardProps, 'appearance'>

interface Options {
  badges: MediaCardProps['badges']
  hidePoll?: boolean
  embedMediaWidth?: number
  isBlurred: boolean
  /** Whether to show the picture of a story that has no other media. */
  showPicture: boolean
}

/**
 * The media in a story's card. Each media component with state has a React `key`, here or inside the component. Without
 * the key a recycled row would show the state of the previous story, for example a video that is playing.
 */
export function chooseStoryMedia(story: StoryMini, options: Options): CardMedia | undefined {
  const addOns = story.storyAddOns?.map(({ object }) => object) ?? []
  const poll = addOns.find(object => object?.__typename === 'Polling')
  if (poll && !options.hidePoll) {
    return {
      component: <CardPoll polling={poll} />,
      placement: 'bottom',
      // Otherwise a press on the poll's button, while no choice is selected, would open the story.
      hasOwnClickHandler: true,
      appearance: { disableDisturbingCoverMedia: true },
    }
  }

  const lead = story.leadMedia?.[0]
  const gallery = addOns.find(object => object?.__typename === 'Gallery')
  if (gallery && hasEnoughPictures(gallery) && !mediaTypesWithPlayer.has(lead?.mediaType)) {
    return {
      component: (
        <GalleryView
          gallery={gallery}
          shouldBlurImage={options.isBlurred || hasDisturbingPicture(gallery)}
        />
      ),
      placement: 'top',
    }
  }

  switch (lead?.mediaType) {
    case 'INTERNAL_VIDEO':
      return {
        component: (
          <InternalVideoPlayer
            key={lead.publicID}
            videoID={lead.publicID ?? ''}
            configs={{ autoPlay: false }}
          />
        ),
        placement: 'bottom',
        hasOwnClickHandler: true,
      }
    case 'FACEBOOK_POST':
    case 'INSTAGRAM_POST':
    case 'TWITTER_POST':
    case 'VIDEO':
      return {
        component: getEmbedMedia(lead.externalURL ?? '', options.embedMediaWidth),
        placement: 'bottom',
        hasOwnClickHandler: true,
      }
    case 'IMAGE':
      if (!options.showPicture) return undefined
      return {
        component: (
          <ImageCoverMedia
            media={{
              imageUrl: lead.externalURL ?? '',
              ratio: lead.width && lead.height ? [lead.width, lead.height] : [16, 9],
            }}
            badges={options.badges}
          />
        ),
        placement: 'bottom',
      }
  }
}

const mediaTypesWithPlayer = new Set<unknown>([
  'FACEBOOK_POST',
  'INSTAGRAM_POST',
  'TWITTER_POST',
  'VIDEO',
  'INTERNAL_VIDEO',
])

import { ReloadNotice } from '@/shell/ReloadNotice'
import { BaseButton, Image, ImageRestriction, Spinner, useUikit, View } from '@/uikit2'
import { Cover } from '../embeds/Cover'
import { getPictureSize } from '../images/getPictureSize'
import type { StoryImage } from '../images/StoryImage'
import { useOpenStoryImage } from '../images/useOpenStoryImage'
import { useStoryPicture } from '../images/useStoryPicture'
import { getAspectRatio } from './getAspectRatio'

interface Props {
  image: StoryImage
  /** The story's pictures. A tap opens them in full screen. */
  images?: readonly StoryImage[]
  storyId?: string
  /** Blurs the picture until the reader chooses to see it. */
  blur?: boolean
}

/** A picture of a story, as wide as its parent. */
export function ImageView({ image, images, storyId, blur }: Props) {
  const { toCDN } = useUikit()
  const open = useOpenStoryImage(images)
  const picture = useStoryPicture({ image, storyId, blur })
  const { url, isBlurred, state } = picture
  const ratio = getAspectRatio(...getPictureSize(image))
  return (
    <View width="100%">
      <ImageRestriction shouldRestrict={isBlurred} onConfirm={picture.reveal}>
        <BaseButton
          onClick={() => open(image)}
          accessibilityRole="imagebutton"
          accessibilityLabel={image.title || 'Gambar'}
        >
          <Image
            key={picture.attempt}
            background={toCDN(url, 'best', isBlurred ? 32 : 640, ratio, isBlurred ? 160 : null)}
            width="100%"
            aspectRatio={ratio}
            blur={isBlurred ? 32 : undefined}
            {...picture.events}
          />
        </BaseButton>
        {state === 'loading' && !isBlurred && (
          <Cover pointerEvents="none">
            <Spinner />
          </Cover>
        )}
        {state === 'failed' && (
          <Cover>
            <ReloadNotice title="Gagal memuat image" icon="repeat" onRetry={picture.retry} />
          </Cover>
        )}
      </ImageRestriction>
    </View>
  )
}

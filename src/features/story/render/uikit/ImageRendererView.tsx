import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable } from 'react-native'
import { ReloadNotice } from '@/shell/ReloadNotice'
import { useTranslation } from '@/shell/texts'
import { colors, Image, ImageRestriction, Text, useTheme, useUikit, View } from '@/uikit'
import { Cover } from '../embeds/Cover'
import { getPictureSize } from '../images/getPictureSize'
import type { StoryImage } from '../images/StoryImage'
import { useStoryPicture } from '../images/useStoryPicture'
import { useOpenImagesPage } from './useOpenImagesPage'

interface Props {
  image: StoryImage
  /** The story's pictures. A tap opens them in full screen. */
  images?: readonly StoryImage[]
  storyId?: string
  /** Blurs the picture until the reader chooses to see it. */
  blur?: boolean
  /** The picture is as wide as the screen. */
  isCleanView?: boolean
  /** For a tile of a gallery, which the picture fills regardless of its aspect ratio. */
  tileHeight?: number
  /** The name of the event for a tap. */
  clickTracking?: string
  /** Rendered over the picture. */
  children?: ReactNode
}

/** A picture of a story, by default with the same side margins as the text. */
export function ImageRendererView({ image, images, isCleanView, tileHeight, ...props }: Props) {
  const { toCDN } = useUikit()
  const open = useOpenImagesPage(images, props.clickTracking)
  const picture = useStoryPicture({ image, storyId: props.storyId, blur: props.blur })
  const { url, isBlurred } = picture
  const [width, height] = getPictureSize(image)
  const isWide = isCleanView || tileHeight
  return (
    <View marginX={isWide ? 0 : 20} borderRadius={isCleanView ? undefined : 6}>
      <ImageRestriction shouldRestrict={isBlurred} onConfirm={picture.reveal}>
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={image.description || image.title || 'Gambar'}
          onPress={() => open(image)}
        >
          <Image
            key={picture.attempt}
            background={
              tileHeight
                ? toCDN(image.externalURL, 'good', 400)
                : toCDN(url, 'best', isBlurred ? 32 : 640, null, isBlurred ? 160 : null)
            }
            blur={isBlurred ? 32 : undefined}
            // White text is shown over a blurred picture, and must be readable while the picture is still loading.
            defaultBackground={isBlurred ? 'black' : undefined}
            aspectRatio={tileHeight ? undefined : width / height}
            style={{ height: tileHeight }}
            {...picture.events}
          />
          {props.children}
        </Pressable>
        {!isBlurred && <LoadingState {...picture} />}
      </ImageRestriction>
    </View>
  )
}

/** Covers a picture while it is loading, or after it has failed. */
function LoadingState({
  state,
  retry,
}: Pick<ReturnType<typeof useStoryPicture>, 'state' | 'retry'>) {
  const { t } = useTranslation()
  const { common } = useTheme()
  const coverStyle = { backgroundColor: colors[common.background.secondary] }
  if (state === 'loaded') return null
  if (state === 'failed') {
    return (
      <Cover style={coverStyle}>
        <ReloadNotice
          title={t('common:image-failed-to-load', 'Gagal memuat image')}
          Text={Text}
          onRetry={retry}
        />
      </Cover>
    )
  }
  return (
    <Cover pointerEvents="none" style={coverStyle}>
      <ActivityIndicator />
    </Cover>
  )
}

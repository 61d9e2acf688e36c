import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable } from 'react-native'
import { ReloadNotice } from '@/shell/ReloadNotice'
import { useTranslation } from '@/shell/texts'
import { colors, Image, ImageRestriction, useTheme, useUikit, View } from '@/uikit'
import { Cover } from '../embeds/Cover'
import { getPictureSize } from '../images/getPictureSize'
import type { StoryImage } from '../images/StoryImage'
import { useStoryPicture } from '../images/useStoryPicture'
import { useOpenImagesPage } from './useOpenImagesPage'

interface Props {
  image: StoryImage
  /** The story's pictures, which a tap leads to. */
  images?: readonly StoryImage[]
  storyId?: string
  /** Veils the picture until the reader asks to see it. */
  blur?: boolean
  /** Lets the picture fill the whole width. */
  isCleanView?: boolean
  /** Of a gallery's tile, which a picture fills whatever its own shape is. */
  tileHeight?: number
  /** The event of a tap. */
  clickTracking?: string
  /** Drawn over the picture. */
  children?: ReactNode
}

/** A picture of a story, in line with its text. */
export function ImageRendererView({ image, images, isCleanView, tileHeight, ...props }: Props) {
  const { toCDN } = useUikit()
  const open = useOpenImagesPage(images, props.clickTracking)
  const picture = useStoryPicture({ image, storyId: props.storyId, blur: props.blur })
  const { address, isVeiled } = picture
  const [width, height] = getPictureSize(image)
  const isWide = isCleanView || tileHeight
  return (
    <View marginX={isWide ? 0 : 20} borderRadius={isCleanView ? undefined : 6}>
      <ImageRestriction shouldRestrict={isVeiled} onConfirm={picture.unveil}>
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
                : toCDN(address, 'best', isVeiled ? 32 : 640, null, isVeiled ? 160 : null)
            }
            blur={isVeiled ? 32 : undefined}
            // The veil's words are white, and the picture may be late.
            defaultBackground={isVeiled ? 'black' : undefined}
            aspectRatio={tileHeight ? undefined : width / height}
            style={{ height: tileHeight }}
            {...picture.events}
          />
          {props.children}
        </Pressable>
        {!isVeiled && <LoadingState {...picture} />}
      </ImageRestriction>
    </View>
  )
}

/** Covers a picture that isn't there. */
function LoadingState({
  state,
  retry,
}: Pick<ReturnType<typeof useStoryPicture>, 'state' | 'retry'>) {
  const { t } = useTranslation()
  const { common } = useTheme()
  const box = { backgroundColor: colors[common.background.secondary] }
  if (state === 'loaded') return null
  if (state === 'failed') {
    return (
      <Cover style={box}>
        <ReloadNotice
          title={t('common:image-failed-to-load', 'Gagal memuat image')}
          onRetry={retry}
        />
      </Cover>
    )
  }
  return (
    <Cover pointerEvents="none" style={box}>
      <ActivityIndicator />
    </Cover>
  )
}

import { useEffect, useEffectEvent, useState } from 'react'
import { BaseButton, Image, ImageRestriction, type Ratio, Spinner, useUikit, View } from '@/uikit2'
import { Cover } from '../embeds/Cover'
import { ReloadNotice } from '../embeds/ReloadNotice'
import { useDisturbingImageContext } from '../images/DisturbingImageContextProvider'
import type { StoryImage } from '../images/StoryImage'
import { useOpenStoryImage } from '../images/useOpenStoryImage'
import { getAspectRatio } from './getAspectRatio'

interface Props {
  image: StoryImage
  /** The story's pictures, which a tap leads to. */
  images?: readonly StoryImage[]
  storyId?: string
  /** Veils the picture until the reader asks to see it. */
  blur?: boolean
  /** Takes the place of showing the pictures one at a time. */
  onClick?: () => void
}

/** A picture of a story, as wide as its place. */
export function ImageView({ image, images, storyId = '', blur = false, onClick }: Props) {
  const { toCDN } = useUikit()
  const open = useOpenStoryImage(images)
  const [isVeiled, unveil] = useVeil(storyId, image.id, blur)
  const [attempt, setAttempt] = useState(1)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const ratio = ratioOf(image)
  const address = image.url || image.externalURL || 'placeholder.jpg'
  const retry = () => {
    setAttempt(attempt + 1)
    setState('loading')
  }
  return (
    <View width="100%">
      <ImageRestriction shouldRestrict={isVeiled} onConfirm={unveil}>
        <BaseButton
          onClick={onClick ?? (() => open(image))}
          accessibilityRole="imagebutton"
          accessibilityLabel={image.title || 'Gambar'}
        >
          <Image
            key={attempt}
            background={toCDN(address, 'best', isVeiled ? 32 : 640, ratio, isVeiled ? 160 : null)}
            width="100%"
            aspectRatio={ratio}
            blur={isVeiled ? 32 : undefined}
            onLoadSuccess={() => setState('loaded')}
            onLoadError={() => setState('failed')}
          />
        </BaseButton>
        {state === 'loading' && !isVeiled && (
          <Cover pointerEvents="none">
            <Spinner />
          </Cover>
        )}
        {state === 'failed' && (
          <Cover>
            <ReloadNotice title="Gagal memuat image" onRetry={retry} />
          </Cover>
        )}
      </ImageRestriction>
    </View>
  )
}

/** A disturbing picture is veiled from its first drawing on, so that it isn't even asked for. */
function useVeil(storyId: string, imageId: string | null | undefined, blur: boolean) {
  const marks = useDisturbingImageContext()
  const hasMark = Boolean(imageId && marks.getAllImageBlurId(storyId)?.has(imageId))
  const veil = useEffectEvent(marks.setImageBlurId)
  useEffect(() => {
    if (blur && imageId) veil(storyId, imageId)
  }, [storyId, imageId, blur])
  if (!imageId) return [false, () => {}] as const
  return [
    hasMark ? marks.getImageBlurStatus(storyId, imageId) : blur,
    () => marks.removeImageBlurId(storyId, imageId),
  ] as const
}

/** Sides that no camera makes would fill the story with one picture. */
const LONGEST_RATIO = 8

function ratioOf({ externalURL, dimensions, ...image }: StoryImage): Ratio {
  const size = externalURL ? image : dimensions
  const width = toSide(size?.width) ?? 800
  const height = toSide(size?.height) ?? 600
  if (width > height * LONGEST_RATIO) return [LONGEST_RATIO, 1]
  if (height > width * LONGEST_RATIO) return [1, LONGEST_RATIO]
  return getAspectRatio(width, height)
}

const toSide = (length?: number | null) =>
  length && Number.isFinite(length) ? Math.max(Math.round(length), 1) : undefined

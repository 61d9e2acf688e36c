import { useEffect, useEffectEvent, useState } from 'react'
import { useDisturbingImageContext } from './DisturbingImageContextProvider'
import type { StoryImage } from './StoryImage'

interface Options {
  image: StoryImage
  /** The reader's choice to see a disturbing picture is stored under this id. */
  storyId?: string
  /** Blurs the picture until the reader chooses to see it. */
  blur?: boolean
}

/** Tracks whether a picture is loading, loaded or failed, and blurs a disturbing one. */
export function useStoryPicture({ image, storyId = '', blur = false }: Options) {
  const [isBlurred, reveal] = useBlur(storyId, image.id, blur)
  const [attempt, setAttempt] = useState(1)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  return {
    /** A record without a web URL gets a placeholder picture. */
    url: [image.url, image.externalURL].find(isWebURL) ?? 'placeholder.jpg',
    isBlurred,
    reveal,
    state,
    retry() {
      setAttempt(attempt + 1)
      setState('loading')
    },
    /** For the picture's `key`, so that `retry` loads it again. */
    attempt,
    events: {
      onLoadSuccess: () => setState('loaded'),
      onLoadError: () => setState('failed'),
    },
  }
}

const isWebURL = (url: string | null | undefined) => /^https?:/i.test(url ?? '')

/** A disturbing picture is blurred from the first render on, so that it isn't even requested in full. */
function useBlur(storyId: string, imageId: string | null | undefined, blur: boolean) {
  const disturbingImages = useDisturbingImageContext()
  const hasBlurState = Boolean(imageId && disturbingImages.getAllImageBlurId(storyId)?.has(imageId))
  const addBlurState = useEffectEvent(disturbingImages.setImageBlurId)
  useEffect(() => {
    if (blur && imageId) addBlurState(storyId, imageId)
  }, [storyId, imageId, blur])
  if (!imageId) return [false, () => {}] as const
  return [
    hasBlurState ? disturbingImages.getImageBlurStatus(storyId, imageId) : blur,
    () => disturbingImages.removeImageBlurId(storyId, imageId),
  ] as const
}

import { useEffect, useEffectEvent, useState } from 'react'
import { useDisturbingImageContext } from './DisturbingImageContextProvider'
import type { StoryImage } from './StoryImage'

interface Options {
  image: StoryImage
  /** Under this id the reader's choice to see a disturbing picture is kept. */
  storyId?: string
  /** Veils the picture until the reader asks to see it. */
  blur?: boolean
}

/** Follows a picture while it loads, fails and is tried again, and keeps a disturbing one veiled. */
export function useStoryPicture({ image, storyId = '', blur = false }: Options) {
  const [isVeiled, unveil] = useVeil(storyId, image.id, blur)
  const [attempt, setAttempt] = useState(1)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  return {
    /** A record without an address that can be asked for has a picture that stands for it. */
    address: [image.url, image.externalURL].find(isWebAddress) ?? 'placeholder.jpg',
    isVeiled,
    unveil,
    state,
    retry() {
      setAttempt(attempt + 1)
      setState('loading')
    },
    /** The picture's key: with another one it loads anew. */
    attempt,
    events: {
      onLoadSuccess: () => setState('loaded'),
      onLoadError: () => setState('failed'),
    },
  }
}

const isWebAddress = (address: string | null | undefined) => /^https?:/i.test(address ?? '')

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

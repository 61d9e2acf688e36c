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
    address: [image.url, image.externalURL].find(isWebAddress) ?? 'placeholder.jpg',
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

const isWebAddress = (address: string | null | undefined) => /^https?:/i.test(address ?? '')

/** A disturbing picture is blurred from the first render on, so that it isn't even requested in full. */
function useBlur(storyId: string, imageId: string | null | undefined, blur: boolean) {
  const marks = useDisturbingImageContext()
  const hasMark = Boolean(imageId && marks.getAllImageBlurId(storyId)?.has(imageId))
  const addMark = useEffectEvent(marks.setImageBlurId)
  useEffect(() => {
    if (blur && imageId) addMark(storyId, imageId)
  }, [storyId, imageId, blur])
  if (!imageId) return [false, () => {}] as const
  return [
    hasMark ? marks.getImageBlurStatus(storyId, imageId) : blur,
    () => marks.removeImageBlurId(storyId, imageId),
  ] as const
}

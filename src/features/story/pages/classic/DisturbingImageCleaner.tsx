import { useEffect, useEffectEvent } from 'react'
import { useDisturbingImageContext } from '../../render/images/DisturbingImageContextProvider'

/** Lets a story that is opened again veil its disturbing pictures again. */
export function DisturbingImageCleaner({ storyId }: { storyId: string }) {
  const { clearAllImageBlurId } = useDisturbingImageContext()
  const clear = useEffectEvent(clearAllImageBlurId)
  useEffect(() => () => clear(storyId), [storyId])
  return null
}

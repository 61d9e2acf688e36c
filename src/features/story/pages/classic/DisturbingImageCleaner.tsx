import { useEffect, useEffectEvent } from 'react'
import { useDisturbingImageContext } from '../../render/images/DisturbingImageContextProvider'

/** Blurs a story's disturbing pictures again when its page unmounts. */
export function DisturbingImageCleaner({ storyId }: { storyId: string }) {
  const { clearAllImageBlurId } = useDisturbingImageContext()
  const clear = useEffectEvent(clearAllImageBlurId)
  useEffect(() => () => clear(storyId), [storyId])
  return null
}

import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import type { StoryImage } from '../images/StoryImage'
import { useOpenStoryImage } from '../images/useOpenStoryImage'

/** Opens a story's pictures in full screen in the classic interface, which sends an event for each tap. */
export function useOpenImagesPage(
  images: readonly StoryImage[] | undefined,
  event: string = EventTypes.CLICK_IMAGE,
) {
  const { trackEvent } = useTracking()
  const open = useOpenStoryImage(images, 'DetailStoryImages')
  return (image: StoryImage | undefined) => {
    trackEvent({ name: event })
    open(image)
  }
}

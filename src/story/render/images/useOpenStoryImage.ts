import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native'
import { use } from 'react'
import { findImageIndex, type StoryImage } from './StoryImage'

/** Shows a story's pictures one at a time, beginning with the given one, on the interface's own page. */
export function useOpenStoryImage(
  images: readonly StoryImage[] | undefined,
  page: 'DetailStoryImage' | 'DetailStoryImages' = 'DetailStoryImage',
) {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  return (image: StoryImage | undefined) => {
    const imageIndex = image ? findImageIndex(images, image) : 0
    navigation?.dispatch(
      StackActions.push(page, { ...route?.params, shadow: 'full', imageIndex, images }),
    )
  }
}

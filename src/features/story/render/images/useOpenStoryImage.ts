import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import { paramsOf, RouteActions } from '@/navigation/routes'
import { findImageIndex, type StoryImage } from './StoryImage'

/**
 * Returns a function that opens a story's pictures in full screen, starting with the given one. The classic interface
 * has to pass its own route, `DetailStoryImages`, as `page`.
 */
export function useOpenStoryImage(
  images: readonly StoryImage[] | undefined,
  page: 'DetailStoryImage' | 'DetailStoryImages' = 'DetailStoryImage',
) {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  return (image: StoryImage | undefined) => {
    const imageIndex = image ? findImageIndex(images, image) : 0
    const { author, slug = '' } = paramsOf(route)
    navigation?.dispatch(
      RouteActions.push(page, { author, slug, shadow: 'full', imageIndex, images }),
    )
  }
}

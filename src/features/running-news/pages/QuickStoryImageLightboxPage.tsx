import { useState } from 'react'
import { asRecords } from '@/document/engine/readValue'
import { ImagesOverlay } from '@/features/story/pages/ImagesOverlay'
import { type StoryImage, toStoryImage } from '@/features/story/render/images/StoryImage'
import { type PageProps, paramsOf } from '@/navigation/routes'
import { useBlackStatusBar } from '@/shell/darkMode/useBlackStatusBar'
import { CardNames, CardTypes, EventTypes, PageTypes, StoryTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useUikit } from '@/uikit2'
import { ImageViewer } from '../ImageViewer'
import { useFindQuickStoryByIDQuery } from '../operations/FindQuickStoryByIDQuery'
import { useOnceWhen } from './useOnceWhen'

/** The pictures of a quick story in full screen, in both interfaces. */
export default function QuickStoryImageLightboxPage({
  navigation,
  route,
}: PageProps<'QuickStoryImageLightbox'>) {
  const { id = '', title = '', imageIndex = 0, images: storedImages } = paramsOf(route)
  const images = asRecords(storedImages).flatMap(image => toStoryImage(image) ?? [])
  const openedIndex = Math.max(Math.min(imageIndex, images.length - 1), 0)
  const [index, setIndex] = useState(openedIndex)
  const [hasControls, setHasControls] = useState(true)
  const { toCDN } = useUikit()
  const toImageURL = ({ externalURL }: StoryImage) =>
    toCDN(externalURL, 'best', 640, undefined, undefined, true)
  useBlackStatusBar()

  // Only for the tracking events, which contain the id of the thread.
  const { data, loading } = useFindQuickStoryByIDQuery({ variables: { id }, skip: !id })
  const { trackEvent } = useTracking({
    page: PageTypes.BREAKING_NEWS,
    card: CardTypes.POPUP,
    context: {
      card_name: CardNames.IMAGE_SCREEN,
      story_id: id,
      story_type: StoryTypes.QUICK_POST,
      source: data?.FindQuickStoryByID?.collection?.id,
    },
  })
  const track = (name: string, shown: number, previous: number | null) =>
    trackEvent({
      name,
      context: {
        object_position: shown + 1,
        previous_object_position: previous === null ? null : previous + 1,
      },
    })
  useOnceWhen(!loading, () => track(EventTypes.SCROLL_VIEW_IMAGE, openedIndex, openedIndex))

  const showImage = (name: string, next: number) => {
    track(name, next, index)
    setIndex(next)
  }
  const close = () => {
    track(EventTypes.CLICK_CLOSE, index, null)
    navigation.goBack()
  }

  return (
    <ImageViewer
      imageUrls={images.map(image => ({ url: toImageURL(image) }))}
      index={index}
      onChange={next => showImage(EventTypes.SWIPE_CARD, next)}
      onClick={() => setHasControls(!hasControls)}
      renderIndicator={current => (
        <ImagesOverlay
          images={images}
          index={current}
          title={title}
          isVisible={hasControls}
          toImageURL={toImageURL}
          onClose={() => hasControls && close()}
          onSelect={chosen => hasControls && showImage(EventTypes.SCROLL_VIEW_IMAGE, chosen)}
        />
      )}
    />
  )
}

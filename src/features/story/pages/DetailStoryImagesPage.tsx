import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { ImageViewer } from '@/features/running-news/ImageViewer'
import { useDisturbingImageContext } from '@/features/story/render/images/DisturbingImageContextProvider'
import type { StoryImage } from '@/features/story/render/images/StoryImage'
import { RecordFallback } from '@/navigation/RecordFallback'
import { type PageProps, paramsOf } from '@/navigation/routes'
import { useWindowSize } from '@/platform/window'
import { useBlackStatusBar } from '@/shell/darkMode/useBlackStatusBar'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { ThemeProvider, useUikit } from '@/uikit2'
import { ImagesOverlay } from './ImagesOverlay'
import { useDetailStoryImageData } from './useDetailStoryImageData'

interface Props extends PageProps<'DetailStoryImage' | 'DetailStoryImages'> {
  /** Sends the classic interface's events for opening and swiping, and doesn't blur disturbing galleries. */
  isClassic?: boolean
}

/** A story's pictures in full screen. */
export default function DetailStoryImagesPage({ navigation, route, isClassic }: Props) {
  const params = paramsOf(route)
  const slug = typeof params.slug === 'string' ? params.slug : ''
  const data = useDetailStoryImageData({
    slug,
    title: params.title,
    images: params.images,
    isClassic,
  })
  const { story, images, imageTitle, storyID, storyType, loading, error } = data

  const [openedIndex] = useState(() => toIndex(params.imageIndex))
  const [selectedIndex, setIndex] = useState(openedIndex)
  const index = Math.max(Math.min(selectedIndex, images.length - 1), 0)
  const [hasControls, setHasControls] = useState(true)
  const toImageURL = useImageURL(storyID, data.blurredImageIDs)
  const window = useWindowSize()
  useBlackStatusBar()

  const { trackEvent } = useTracking({
    name: isClassic ? EventTypes.SCROLL_VIEW_IMAGE : undefined,
    page: PageTypes.DETAIL_STORY,
    card: CardTypes.POPUP,
    articleId: storyID,
    context: {
      card_name: CardNames.IMAGE_SCREEN,
      story_id: storyID,
      source: storyID,
      story_type: storyType,
      object_position: openedIndex + 1,
      previous_object_position: openedIndex + 1,
    },
  })
  // The opening event is sent only after the story's query, because it must contain the story's id. In the default
  // interface it is the page view, and later events are matched to it by that id.
  const trackOpening = useEffectEvent(() => trackEvent())
  useEffect(() => {
    if (!loading) trackOpening()
  }, [loading])
  const track = (name: string, position: number, previous: number | null) =>
    trackEvent({
      name,
      context: {
        card_name: CardNames.IMAGE_SCREEN,
        object_position: position,
        previous_object_position: previous,
      },
    })

  const close = () => {
    track(EventTypes.CLICK_CLOSE, index + 1, null)
    navigation.goBack()
  }
  const selectImage = (chosen: number) => {
    track(EventTypes.SCROLL_VIEW_IMAGE, chosen + 1, index + 1)
    setIndex(chosen)
  }
  const swipeTo = (next: number) => {
    if (isClassic) track(EventTypes.SWIPE_CARD, next + 1, index + 1)
    setIndex(next)
  }
  const openStory =
    story &&
    (() => {
      const { routes, index: currentIndex } = navigation.getState()
      const previousRoute = routes[currentIndex - 1]
      // Mostly the reader opened the pictures from the story. The story's screen is then still below this one, at the
      // same scroll offset.
      if (previousRoute?.name === 'DetailStory' && hasSlug(previousRoute.params, slug))
        navigation.goBack()
      else navigation.navigate('DetailStory', { author: getOwnerSlug(story), slug: story.slug })
    })

  const renderOverlay = (current: number) => (
    <ImagesOverlay
      images={images}
      index={current}
      title={imageTitle}
      isVisible={hasControls}
      toImageURL={toImageURL}
      onClose={close}
      onSelect={selectImage}
      onOpenStory={openStory}
    />
  )
  // If a link opened this page, the pictures must be fetched first. The list can't mount before that, because it reads
  // the index of its first picture only on mount.
  if (images.length === 0) {
    return (
      <View style={blackPage}>
        {!story && (
          <ThemeProvider theme="dark">
            <RecordFallback loading={loading} error={error} onRetry={data.refetch} />
          </ThemeProvider>
        )}
        {renderOverlay(0)}
      </View>
    )
  }
  return (
    <ImageViewer
      imageUrls={images.map(image => ({
        url: toImageURL(image),
        width: window.width,
        height: (window.width * (image.height || 1)) / (image.width || 1),
      }))}
      index={index}
      onChange={swipeTo}
      onClick={() => setHasControls(!hasControls)}
      renderIndicator={renderOverlay}
    />
  )
}

const hasSlug = (params: object | undefined, slug: string) =>
  params !== undefined && 'slug' in params && params.slug === slug

const blackPage = { flex: 1, backgroundColor: '#000000' }

const toIndex = (value: unknown) =>
  typeof value === 'number' && Number.isInteger(value) ? Math.max(value, 0) : 0

/** A disturbing picture is requested blurred until the reader has revealed it in the story. */
function useImageURL(storyID: string, blurredImageIDs: ReadonlySet<string>) {
  const { toCDN } = useUikit()
  const { getAllImageBlurId, getImageBlurStatus } = useDisturbingImageContext()
  const isBlurred = (id: string) =>
    getAllImageBlurId(storyID)?.has(id) ? getImageBlurStatus(storyID, id) : blurredImageIDs.has(id)

  return ({ id, externalURL, url, public_id: publicID }: StoryImage) => {
    const blur = id && isBlurred(id) ? 1000 : undefined
    if (!externalURL && !publicID) return url ?? ''
    return toCDN(externalURL || url || '', 'best', 640, undefined, blur, true)
  }
}

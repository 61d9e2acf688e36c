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
  /** The classic interface also sends an event for each swipe. */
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
  const [wantedIndex, setIndex] = useState(openedIndex)
  const index = Math.max(Math.min(wantedIndex, images.length - 1), 0)
  const [hasControls, setHasControls] = useState(true)
  const toAddress = useImageAddress(storyID, data.blurredImageIDs)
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
  // The page view needs the story's id, because later events are matched to it by that id.
  const sendOpening = useEffectEvent(() => trackEvent())
  useEffect(() => {
    if (!loading) sendOpening()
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
  const choose = (chosen: number) => {
    track(EventTypes.SCROLL_VIEW_IMAGE, chosen + 1, index + 1)
    setIndex(chosen)
  }
  const swipeTo = (next: number) => {
    if (isClassic) track(EventTypes.SWIPE_CARD, next + 1, index + 1)
    setIndex(next)
  }
  const read =
    story &&
    (() => {
      const { routes, index: place } = navigation.getState()
      const below = routes[place - 1]
      // The pictures were mostly opened from the story itself. Its screen is still below this one, at the same scroll
      // offset.
      if (below?.name === 'DetailStory' && hasSlug(below.params, slug)) navigation.goBack()
      else navigation.navigate('DetailStory', { author: getOwnerSlug(story), slug: story.slug })
    })

  const renderOverlay = (current: number) => (
    <ImagesOverlay
      images={images}
      index={current}
      title={imageTitle}
      isVisible={hasControls}
      toAddress={toAddress}
      onClose={close}
      onChoose={choose}
      onRead={read}
    />
  )
  // Opened by a link, the page fetches its pictures. The list reads its first index only on mount, so it waits for
  // them.
  if (images.length === 0) {
    return (
      <View style={black}>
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
        url: toAddress(image),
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

const black = { flex: 1, backgroundColor: '#000000' }

const toIndex = (value: unknown) =>
  typeof value === 'number' && Number.isInteger(value) ? Math.max(value, 0) : 0

/** A disturbing picture is requested blurred until the reader has revealed it in the story. */
function useImageAddress(storyID: string, blurredImageIDs: ReadonlySet<string>) {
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

import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { parseDocument } from '@/document/engine/loadDocument'
import { asRecords } from '@/document/engine/readValue'
import { type StoryImage, toStoryImage } from '@/features/story/render/images/StoryImage'
import { getStoryReach } from '@/tracking/storyType'
import { getBlurredImageIDs } from './getBlurredImageIDs'
import { useComposeStoryViewContext } from './useComposeStoryViewContext'

interface Options {
  slug: string
  /** The route's parameters. A link can pass values of any type. */
  title?: unknown
  images?: unknown
  /**
   * Doesn't blur disturbing galleries. The reader would have to reveal them in the story, where the classic interface
   * has no button for it.
   */
  isClassic?: boolean
}

/** The pictures to show in full screen: `images`, or else all pictures of the story if the reader may see it. */
export function useDetailStoryImageData({ slug, title, images, isClassic }: Options) {
  const { data, loading, error, refetch } = useFindStoryBySlugQuery({
    variables: { slug },
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
  })
  const story = data?.FindStoryBySlug ?? undefined
  const hasReaderLoaded = !useFindCurrentUserQuery().loading
  const { document, allImages, blurredImageIDs } = useComposeStoryViewContext(story)
  const mayReadStory = hasReaderLoaded && document !== undefined
  return {
    story,
    loading,
    error,
    refetch,
    images: toImages(images) ?? (mayReadStory ? allImages : noImages),
    blurredImageIDs: isClassic ? getBlurredImageIDs(parseDocument(document)) : blurredImageIDs,
    imageTitle: (typeof title === 'string' && title) || (mayReadStory && story?.title) || '',
    storyID: story?.id ?? '',
    storyType: getStoryReach(story),
  }
}

const noImages: readonly StoryImage[] = []

const toImages = (images: unknown) =>
  Array.isArray(images) ? asRecords(images).flatMap(image => toStoryImage(image) ?? []) : undefined

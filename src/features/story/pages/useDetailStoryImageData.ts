import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { parseDocument } from '@/document/engine/loadDocument'
import { asRecords } from '@/document/engine/readValue'
import { type StoryImage, toStoryImage } from '@/features/story/render/images/StoryImage'
import { getStoryReach } from '@/tracking/storyType'
import { getVeiledImageIDs } from './getVeiledImageIDs'
import { useComposeStoryViewContext } from './useComposeStoryViewContext'

interface Options {
  slug: string
  /** What the page was opened with. An address can bring anything. */
  title?: unknown
  images?: unknown
  /** Its story page has no veil over a gallery that the reader could lift. */
  isClassic?: boolean
}

/** The pictures to show full screen: the given ones, or all that the reader may see of the story. */
export function useDetailStoryImageData({ slug, title, images, isClassic }: Options) {
  const { data, loading, error, refetch } = useFindStoryBySlugQuery({
    variables: { slug },
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
  })
  const story = data?.FindStoryBySlug ?? undefined
  const isReaderKnown = !useFindCurrentUserQuery().loading
  const { document, allImages, veiledImageIDs } = useComposeStoryViewContext(story)
  const isOpen = isReaderKnown && document !== undefined
  return {
    story,
    loading,
    error,
    refetch,
    images: toImages(images) ?? (isOpen ? allImages : noImages),
    veiledImageIDs: isClassic ? getVeiledImageIDs(parseDocument(document)) : veiledImageIDs,
    imageTitle: (typeof title === 'string' && title) || (isOpen && story?.title) || '',
    storyID: story?.id ?? '',
    storyType: getStoryReach(story),
  }
}

const noImages: readonly StoryImage[] = []

const toImages = (images: unknown) =>
  Array.isArray(images) ? asRecords(images).flatMap(image => toStoryImage(image) ?? []) : undefined

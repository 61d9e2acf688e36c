import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import { useFindQuickStoryBySlugQuery } from '@/features/running-news/operations/FindQuickStoryBySlugQuery'
import { useFindVideoStoryByIDQuery } from '../operations/FindVideoStoryByIDQuery'
import {
  describeQuickStory,
  describeStory,
  describeVideoStory,
  getCollectionTrackingContext,
  type SharedPage,
} from '../taggedShareData'

export const ShareDataType = {
  STORY: 'STORY',
  QUICK_STORY: 'QUICK_STORY',
  VIDEO_STORY: 'VIDEO_STORY',
  LORVANTA_PLUS: 'LORVANTA_PLUS',
  RUNNING_NEWS: 'RUNNING_NEWS',
  OTHERS: 'OTHERS',
} as const

export type SharedContent =
  | { type: 'STORY' | 'QUICK_STORY' | 'LORVANTA_PLUS' | 'RUNNING_NEWS'; slug: string }
  | { type: 'VIDEO_STORY'; id: string }
  | ({ type: 'OTHERS' } & Pick<SharedPage, 'path' | 'title' | 'messageType'>)

/** Fetches the content when `isWanted` is true. Not before, because every card of a list has a share sheet. */
export function useShareModalConfig(content: SharedContent, isWanted: boolean) {
  const variables = { slug: 'slug' in content ? content.slug : '' }
  const unless = (...types: SharedContent['type'][]) => !isWanted || !types.includes(content.type)
  const stories = useFindStorySimpleBySlugQuery({ variables, skip: unless('STORY') })
  const quickStories = useFindQuickStoryBySlugQuery({ variables, skip: unless('QUICK_STORY') })
  const collections = useFindCollectionBySlugQuery({
    variables,
    skip: unless('LORVANTA_PLUS', 'RUNNING_NEWS'),
  })
  const videos = useFindVideoStoryByIDQuery({
    variables: { id: 'id' in content ? content.id : '' },
    skip: unless('VIDEO_STORY'),
  })

  const describe = (): SharedPage | null | undefined => {
    const story = stories.data?.FindStoryBySlug
    const quickStory = quickStories.data?.FindQuickStoryBySlug
    const video = videos.data?.FindVideoStoryByID
    const collection = collections.data?.FindCollectionBySlug
    switch (content.type) {
      case 'STORY':
        return story && describeStory(story)
      case 'QUICK_STORY':
        return quickStory && describeQuickStory(quickStory)
      case 'VIDEO_STORY':
        return video && describeVideoStory(video)
      case 'OTHERS':
        return content
      default:
        return collection?.category === categories[content.type]
          ? getCollectionTrackingContext(collection)
          : null
    }
  }
  const loading = [stories, quickStories, collections, videos].some(lookup => lookup.loading)
  return { page: describe() ?? undefined, loading }
}

const categories = { LORVANTA_PLUS: 'LORVANTAPLUS', RUNNING_NEWS: 'RUNNING_NEWS' } as const

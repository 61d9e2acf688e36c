import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import {
  type DetailStoryConfigs,
  useParseDetailStoryDocument,
} from '@/features/story/render/uikit2/useParseDetailStoryDocument'
import { createCommentHandlers } from './createCommentHandlers'
import type { StoryView } from './useComposeStoryViewContext'
import { usePageBlocks } from './usePageBlocks'

/** The story's text as blocks, with the cards and banners between them. */
export function useStoryBlocks(view: StoryView, tocOptions: DetailStoryConfigs['tocOptions']) {
  const { story } = view
  const navigation = useNavigation()
  const pageBlocks = usePageBlocks(view)
  // A new object would re-render the whole text.
  const embedOptions = useMemo(
    () => ({
      isCleanView: false,
      targetingArguments: getTargetingArguments(story),
      story,
      qna: story && createCommentHandlers(navigation, story),
    }),
    [story, navigation],
  )
  const [blocks] =
    useParseDetailStoryDocument({
      value: view.document ?? '',
      configs: {
        ...pageBlocks,
        isCleanView: view.isCleanView,
        storyId: story?.id ?? '',
        leadMedia: view.leadMedia,
        allImages: view.allImages,
        topCoverMedia: view.topCoverMedia,
        embedOptions,
        tocOptions,
      },
    }) ?? []
  return blocks ?? noBlocks
}

const noBlocks: NonNullable<ReturnType<typeof useParseDetailStoryDocument>>[0] = []

/** The facts about a story that advertisers can target. */
export function getTargetingArguments(story: LoadedStory | undefined) {
  const { slug, channel, topics, collection } = story ?? {}
  return new Map<string, string | string[][]>([
    ['PAGE_TYPE', 'article'],
    ['STORY', slug?.split('-').at(-1) ?? ''],
    ['CHANNEL', channel?.slug ?? ''],
    ['TOPIC', topics?.map(topic => topic.slug.split('-')) ?? []],
    ['COLLECTION', collection?.id ?? ''],
  ])
}

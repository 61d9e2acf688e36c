import { useNavigation, useRoute } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { parseDocument } from '@/document/engine/loadDocument'
import { memoizedSlateBlockToArray } from '@/features/story/pages/classic/memoizedSlateBlockToArray'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { injectPageBlocks, type PageBlocks } from '@/features/story/render/uikit/injectPageBlocks'
import { removeRepeatedCover } from '@/features/story/render/uikit2/removeRepeatedCover'
import { ServerDown } from '@/shell/ServerDown'
import { createCommentHandlers } from '../createCommentHandlers'
import type { StoryRow } from '../StoryRow'
import { useStoryViewContext } from '../StoryViewContext'
import { getTargetingArguments } from '../useStoryBlocks'
import type { StoryListHandle } from './StoryBodyList'

interface Options {
  story: LoadedStory
  list: RefObject<StoryListHandle | null>
  blocks?: PageBlocks
  /** Whether the header shows the story's lead picture, which most texts repeat at the start. */
  hasLeadPicture?: boolean
  /** Leaves out `embedOptions`. Without their `story`, the text's `cta_card` blocks (offers) render nothing. */
  isPremium?: boolean
  embededStoryRef?: EmbeddedStoryRef
}

/** A story's text as rows. If the stored document can't be parsed, the only row offers a refetch. */
export function useTextRows(options: Options): StoryRow[] {
  const { story, list, blocks = {}, hasLeadPicture, isPremium, embededStoryRef } = options
  const { document, isCleanView, topCoverMedia, leadMedia, refetch } = useStoryViewContext()
  const { key: pageKey } = useRoute()
  const navigation = useNavigation()
  useEffect(() => memoizedSlateBlockToArray.clear, [])

  const stored = parseDocument(document)
  if (!stored) return [{ type: 'unreadable', node: <ServerDown onRetry={refetch} /> }]
  const cover = hasLeadPicture && topCoverMedia?.type === 'IMAGE' ? topCoverMedia : undefined
  const changedAt = new Date(story.updatedAt || story.createdAt || 0).getTime()
  return memoizedSlateBlockToArray(
    // The document is part of the key, because a list's response can update `updatedAt` in the cache before the story's
    // own query has the new text.
    `${story.id}:${changedAt}:${pageKey}:${blocks.ctaCardConfig?.id}:${document}`,
    injectPageBlocks(removeRepeatedCover(stored, cover, leadMedia), blocks),
    {
      storyId: story.id,
      isCleanView,
      embedOptions: isPremium
        ? undefined
        : {
            story,
            isCleanView,
            embededStoryRef,
            targetingArguments: getTargetingArguments(story),
          },
      tocOptions: { onClickItem: ({ nodeIndex }) => list.current?.scrollToHeading(nodeIndex) },
      qna: createCommentHandlers(navigation, story),
    },
  )
}

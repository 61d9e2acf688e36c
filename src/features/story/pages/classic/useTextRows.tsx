import { useNavigation, useRoute } from '@react-navigation/native'
import { type RefObject, useEffect } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { parseDocument } from '@/document/engine/loadDocument'
import { memoizedSlateBlockToArray } from '@/features/story/pages/classic/memoizedSlateBlockToArray'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { injectPageBlocks, type PageBlocks } from '@/features/story/render/uikit/injectPageBlocks'
import { removeRepeatedCover } from '@/features/story/render/uikit2/removeRepeatedCover'
import { ServerDown } from '@/shell/ServerDown'
import { leadToComments } from '../leadToComments'
import type { StoryRow } from '../StoryRow'
import { useStoryViewContext } from '../StoryViewContext'
import { getTargetingArguments } from '../useStoryBlocks'
import type { StoryListHandle } from './StoryBodyList'

interface Options {
  story: LoadedStory
  list: RefObject<StoryListHandle | null>
  blocks?: PageBlocks
  /** The head shows the story's lead picture, which most texts begin with. */
  hasLeadPicture?: boolean
  /** Embeds learn nothing of the story, which leaves out its offers. */
  isPremium?: boolean
  embededStoryRef?: EmbeddedStoryRef
}

/** A story's text in rows. One that can't be read may be asked for again. */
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
    // Lists bring a story's new time before its new text.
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
      tocOptions: { onClickItem: ({ nodeIndex }) => list.current?.jumpToRow(nodeIndex) },
      qna: leadToComments(navigation, story),
    },
  )
}

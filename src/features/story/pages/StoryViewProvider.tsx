import type { ReactNode } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { BlurredImagesContext } from '@/features/story/render/images/BlurredImagesContext'
import { StoryViewContext, type StoryViewState } from './StoryViewContext'
import { useComposeStoryViewContext } from './useComposeStoryViewContext'

interface Props {
  story: LoadedStory | undefined
  storyLoading?: boolean
  storyError?: StoryViewState['error']
  refetchStory: () => void
  children?: ReactNode
}

/** Provides the values that several parts of a story's page need, so that they are computed only once. */
export function StoryViewProvider({
  story,
  storyLoading = false,
  storyError,
  refetchStory,
  children,
}: Props) {
  const view = useComposeStoryViewContext(story)
  return (
    <StoryViewContext
      value={{ ...view, loading: storyLoading, error: storyError, refetch: refetchStory }}
    >
      <BlurredImagesContext value={view.blurredImageIDs}>{children}</BlurredImagesContext>
    </StoryViewContext>
  )
}

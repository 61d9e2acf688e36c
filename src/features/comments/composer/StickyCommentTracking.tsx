import type { ReactNode } from 'react'
import type { QuickStory, StorySimple } from '@/core/data/types'
import { CardNames, CardTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { getStoryReach } from '@/tracking/storyType'

interface Props {
  story: StorySimple | QuickStory
  children: ReactNode
}

/** Adds the context for the events of the bar below a story's comments. */
export function StickyCommentTracking({ story, children }: Props) {
  const storyContext = story.__typename !== 'QuickStory' && {
    story_id: story.id,
    story_type: getStoryReach(story),
  }
  const context = { card_name: CardNames.STICKY_COMMENT, ...storyContext }
  return <Track part={{ card: CardTypes.FOOTER_BAR, context }}>{children}</Track>
}

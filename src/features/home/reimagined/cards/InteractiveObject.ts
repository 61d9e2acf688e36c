import { createContext, use } from 'react'
import type {
  CompactComment,
  QuickStory,
  StoryMini,
  StoryStatistic,
  VideoStory,
} from '@/core/data/types'

/** `statistic` is missing in stories from the queries for lists. Only the queries for a story's page select it. */
type InteractiveStory = Pick<
  StoryMini,
  'id' | 'title' | 'slug' | 'author' | 'publisher' | 'leadMedia'
> & { statistic?: StoryStatistic | null }

/** An object that a reader can react to, comment on and share. */
export type InteractiveObject =
  | { type: 'STORY'; data: InteractiveStory }
  | { type: 'QUICK_STORY'; data: QuickStory }
  | { type: 'VIDEO_STORY'; data: VideoStory }
  | { type: 'COMMENT'; data: CompactComment }

export const InteractiveObjectContext = createContext<InteractiveObject | null>(null)

export function useInteractiveObject() {
  const object = use(InteractiveObjectContext)
  if (!object) throw new Error('This button belongs inside a ContentInteraction')
  return object
}

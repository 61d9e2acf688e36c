import type { ReactNode } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import type { DocumentData, DocumentNode } from '@/document/engine/types'

export interface EmbedOptions {
  /** Draws a YouTube video in the embed service's own frame. */
  framesVideos?: boolean
  /** The story that the text belongs to. */
  story?: LoadedStory | null
  /** What advertisers may know of the page. */
  targetingArguments?: ReadonlyMap<string, unknown>
  isCleanView?: boolean
  /** The buttons of a question to the readers. */
  qna?: { onClickViewComment?: () => void; onClickSubmitComment?: () => void }
}

/** Draws one kind of block from its fields. Nothing takes no room. */
export type DrawBlock = (data: DocumentData, options: EmbedOptions, node: DocumentNode) => ReactNode

import type { ReactNode } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import type { DocumentData, DocumentNode } from '@/document/engine/types'

export interface EmbedOptions {
  /** Renders a YouTube video in the embed service's own iframe. */
  rendersYoutubeInIframe?: boolean
  /** The story that the text belongs to. */
  story?: LoadedStory | null
  /** The facts about the page that advertisers can target. */
  targetingArguments?: ReadonlyMap<string, unknown>
  isCleanView?: boolean
  /** The handlers of the buttons in a question-and-answer block. */
  qna?: { onClickViewComment?: () => void; onClickSubmitComment?: () => void }
}

/** Renders a type of block from its stored fields. Null or undefined if required data is missing. */
export type RenderBlock = (
  data: DocumentData,
  options: EmbedOptions,
  node: DocumentNode,
) => ReactNode

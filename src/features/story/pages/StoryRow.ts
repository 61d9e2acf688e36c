import type { ReactNode } from 'react'
import type { DocumentItem } from '@/features/story/render/uikit/slateBlockToArray'

/** A row of a story's page: a block of the story's text, or content below the text, for example a poll. */
export interface StoryRow {
  type: string
  node: ReactNode
  /** Only for paragraphs. */
  data?: DocumentItem['data']
  /** Only for the sections below the story: the number of the section, counted from 1. */
  footerTrackInfo?: { position: number }
}

import { createContext, use } from 'react'
import type { DataError } from '@/core/data/errors'
import type { StoryView } from './useComposeStoryViewContext'

export interface StoryViewState extends StoryView {
  loading: boolean
  error: DataError | undefined
  refetch: () => void
}

/** Components outside a story's page get this default value. */
export const StoryViewContext = createContext<StoryViewState>({
  story: undefined,
  loading: false,
  error: undefined,
  refetch() {},
  isCleanView: false,
  isDeletedStory: false,
  isPaidStory: false,
  isAuthorBlocked: false,
  editorsPickTopic: undefined,
  isEditorsPick: false,
  isBreakingNews: false,
  isLorvantaPlus: false,
  isUGC: false,
  isInternalPublisher: false,
  isExternalPublisher: false,
  authorLabel: undefined,
  showAutoEmbed: false,
  showBreakingNewsBanner: false,
  showCTACardAutoEmbed: false,
  disableComment: false,
  sponsor: undefined,
  leadMedia: undefined,
  document: undefined,
  allImages: [],
  blurredImageIDs: new Set(),
  topCoverMedia: undefined,
  useTopCoverMedia: false,
  isRestricted: false,
  restrictionType: undefined,
  async onConfirmRestriction() {},
})

export const useStoryViewContext = () => use(StoryViewContext)

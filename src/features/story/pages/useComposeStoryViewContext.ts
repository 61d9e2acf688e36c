import { useMemo } from 'react'
import { InternalTags } from '@/core/data/schemaTypes'
import type { Media, SimpleTopic, Sponsor } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { parseDocument } from '@/document/engine/loadDocument'
import { useBlockUsers } from '@/features/comments/useBlockUsers'
import { extractImagesFromValue } from '@/features/story/render/images/extractImagesFromValue'
import type { StoryImage } from '@/features/story/render/images/StoryImage'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { AdultAnswer, RestrictionType } from './decideRestriction'
import { findTopCoverMedia, type TopCoverMediaConfig } from './findTopCoverMedia'
import { getBlurredImageIDs } from './getBlurredImageIDs'
import { StoryHelperV2 } from './StoryHelperV2'
import { useRestrictedArticleData } from './useRestrictedArticleData'

/** Who wrote a story that isn't the newsroom's: a reader (`UGC`) or a media partner. */
export type AuthorLabel = 'UGC' | 'MEDIA PARTNER'

/** The facts that the parts of a story's page share. */
export interface StoryView {
  story: LoadedStory | undefined
  isCleanView: boolean
  isDeletedStory: boolean
  isPaidStory: boolean
  isAuthorBlocked: boolean
  editorsPickTopic: SimpleTopic | undefined
  isEditorsPick: boolean
  isBreakingNews: boolean
  isLorvantaPlus: boolean
  isUGC: boolean
  isInternalPublisher: boolean
  isExternalPublisher: boolean
  authorLabel: AuthorLabel | undefined
  showAutoEmbed: boolean
  showBreakingNewsBanner: boolean
  showCTACardAutoEmbed: boolean
  disableComment: boolean
  sponsor: Sponsor | undefined
  leadMedia: Media | undefined
  /** The stored text. Undefined if the story was deleted, or if this reader may not see it. */
  document: string | undefined
  allImages: readonly StoryImage[]
  blurredImageIDs: ReadonlySet<string>
  topCoverMedia: TopCoverMediaConfig | undefined
  useTopCoverMedia: boolean
  isRestricted: boolean
  restrictionType: RestrictionType | undefined
  onConfirmRestriction: (answer: AdultAnswer) => Promise<void>
}

export function useComposeStoryViewContext(story: LoadedStory | undefined): StoryView {
  const { isUserBlocked } = useBlockUsers({ userID: story?.publisher ? '' : story?.authorID })
  const [isRestricted, restrictionType, onConfirmRestriction] = useRestrictedArticleData({
    isRestricted: Boolean(story?.isAgeRestrictedContent),
  })
  const hasBannerFlag = useFeature().isActive(FeatureFlagConstant.BREAKING_NEWS_BANNER)

  const facts = readFacts(story)
  const isWithheld = isUserBlocked || facts.isDeletedStory || isRestricted
  const document = isWithheld ? undefined : (story?.contentPublish?.document ?? undefined)
  return {
    ...facts,
    ...useDocumentMedia(story, document),
    story,
    isAuthorBlocked: isUserBlocked,
    showBreakingNewsBanner:
      hasBannerFlag && !facts.isCleanView && !facts.isLorvantaPlus && !facts.isBreakingNews,
    document,
    isRestricted,
    restrictionType,
    onConfirmRestriction,
  }
}

function readFacts(story: LoadedStory | undefined) {
  const isInPremiumCollection = Boolean(story && StoryHelperV2.isLorvantaPlus(story))
  const isPaidStory = Boolean(story && StoryHelperV2.isPaidStory(story))
  const isUGC = Boolean(story && StoryHelperV2.isUGC(story))
  const isExternalPublisher = Boolean(story && StoryHelperV2.isExternalPublisher(story))
  const editorsPickTopic = StoryHelperV2.getEditorsPickFromTopics(story?.topics)
  const label = isUGC ? 'UGC' : isExternalPublisher ? 'MEDIA PARTNER' : undefined
  return {
    isCleanView: Boolean(story && StoryHelperV2.isCleanView(story)),
    isDeletedStory: Boolean(story && StoryHelperV2.isDeletedStory(story)),
    isPaidStory,
    editorsPickTopic,
    isEditorsPick: Boolean(editorsPickTopic),
    isBreakingNews: Boolean(story && StoryHelperV2.isBreakingNews(story)),
    isLorvantaPlus: isInPremiumCollection || isPaidStory,
    isUGC,
    isInternalPublisher: Boolean(story && StoryHelperV2.isInternalPublisher(story)),
    isExternalPublisher,
    authorLabel: isInPremiumCollection ? undefined : label,
    showAutoEmbed: Boolean(story?.enableAutoEmbed && story.publisher?.enableToAutoEmbedStory),
    showCTACardAutoEmbed:
      !isInPremiumCollection && !story?.internalTags?.includes(InternalTags.HAS_CTA_CARD),
    disableComment: Boolean(story?.isDisableComment),
    sponsor: story?.sponsor ?? undefined,
    leadMedia: story?.leadMedia?.[0],
  } satisfies Partial<StoryView>
}

/** Memoized, because the whole text re-renders when one of these values changes. */
function useDocumentMedia(story: LoadedStory | undefined, document: string | undefined) {
  const value = useMemo(() => parseDocument(document), [document])
  const allImages = useMemo(() => extractImagesFromValue(value), [value])
  const { leadMedia, storyAddOns, internalTags } = story ?? noMedia
  const blurredImageIDs = useMemo(
    () => getBlurredImageIDs(value, { storyAddOns, internalTags }),
    [value, storyAddOns, internalTags],
  )
  const topCoverMedia = useMemo(
    () => findTopCoverMedia({ leadMedia, storyAddOns }, value, allImages, blurredImageIDs),
    [leadMedia, storyAddOns, value, allImages, blurredImageIDs],
  )
  return { allImages, blurredImageIDs, topCoverMedia, useTopCoverMedia: Boolean(topCoverMedia) }
}

const noMedia = { leadMedia: null, storyAddOns: null, internalTags: null }

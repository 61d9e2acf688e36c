import type { PageBlocks } from '@/features/story/render/uikit/injectPageBlocks'
import { useFindActiveCTACardQuery } from '@/features/widgets/operations/FindActiveCTACardQuery'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { StoryView } from './useComposeStoryViewContext'

/** The page's own blocks between the paragraphs. The offer (`ctaCardConfig`) is fetched, and may be added later. */
export function usePageBlocks({ story, ...view }: StoryView): PageBlocks {
  const channelID = story?.channel?.id
  const { data } = useFindActiveCTACardQuery({
    variables: {
      channelID: channelID ?? '',
      topicIDs: story?.topics?.map(({ id }) => id) ?? [],
    },
    skip: !channelID || !view.showCTACardAutoEmbed,
  })
  const hasPromotion = useFeature().isActive(FeatureFlagConstant.PROMOTION_BUTTON_BANNER)
  return {
    showAutoEmbed: view.showAutoEmbed,
    showBreakingNewsBanner: view.showBreakingNewsBanner,
    showWABanner: hasPromotion && story?.collection?.category !== 'LORVANTAPLUS',
    ctaCardConfig: data?.FindActiveCTACard,
  }
}

import type { PageBlocks } from '@/features/story/render/uikit/injectPageBlocks'
import { useFindActiveCTACardQuery } from '@/features/widgets/operations/FindActiveCTACardQuery'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { StoryView } from './useComposeStoryViewContext'

/**
 * The cards and banners that the page adds to a story's text. The offer (`ctaCardConfig`) is fetched, and is undefined
 * until the response has arrived.
 */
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

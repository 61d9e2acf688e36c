import { useFindActiveCTACardQuery } from '@/features/widgets/operations/FindActiveCTACardQuery'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { StoryView } from './useComposeStoryViewContext'

/** What a story's page adds to the text. The offer among it is asked for, and may not come. */
export function usePageBlocks({ story, ...view }: StoryView) {
  const channelID = story?.channel?.id
  const { data, loading } = useFindActiveCTACardQuery({
    variables: {
      channelID: channelID ?? '',
      topicIDs: story?.topics?.map(({ id }) => id) ?? [],
    },
    skip: !channelID || !view.showCTACardAutoEmbed,
  })
  const hasPromotion = useFeature().isActive(FeatureFlagConstant.PROMOTION_BUTTON_BANNER)
  const blocks = {
    showAutoEmbed: view.showAutoEmbed,
    showBreakingNewsBanner: view.showBreakingNewsBanner,
    showWABanner: hasPromotion && story?.collection?.category !== 'LORVANTAPLUS',
    ctaCardConfig: data?.FindActiveCTACard,
  }
  return { blocks, loading }
}

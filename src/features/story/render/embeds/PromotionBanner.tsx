import { links } from '@/platform/links'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import {
  PROMOTION_BANNER_BACKGROUND,
  PROMOTION_BANNER_BUTTON_TEXT,
  PROMOTION_BANNER_ICON_NAME,
  PROMOTION_BANNER_TEXT,
  PROMOTION_LINK_URL,
} from '@/shell/promotion/promotionConstants'
import { BannerTypes, CardNames, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, Text, View } from '@/uikit'

/** Gives the tracking event time to be sent before the other app opens. */
const OPENING_DELAY = 500

/** Invites readers to the newsroom's channel in a messenger. */
export function PromotionBanner({ context }: { context?: Record<string, unknown> }) {
  const isActive = useFeature().isActive(FeatureFlagConstant.PROMOTION_BUTTON_BANNER)
  const { trackEvent } = useTracking({
    page: PageTypes.DETAIL_STORY,
    parent_page: PageTypes.DETAIL_STORY,
    context: { card_name: CardNames.BANNER, banner_type: BannerTypes.WA_CHANNEL, ...context },
  })
  if (!isActive) return null
  const openPromotion = () => {
    trackEvent({ name: EventTypes.CLICK_BANNER })
    setTimeout(() => links.openURL(PROMOTION_LINK_URL), OPENING_DELAY)
  }
  return (
    <View
      width="100%"
      flexDirection="row"
      flexAlignItems="center"
      backgroundColor={PROMOTION_BANNER_BACKGROUND}
      borderRadius={8}
      padding={12}
      marginY={12}
    >
      <Icon name={PROMOTION_BANNER_ICON_NAME} size="large" />
      <View flex={1} marginX={16}>
        <Text size="small" fontWeight="medium" color="cyanDarkest">
          {PROMOTION_BANNER_TEXT}
        </Text>
      </View>
      <LabelLink onClick={openPromotion}>
        <View backgroundColor="cyanDark" borderRadius={6} paddingX={16} paddingY={8}>
          <Text size="small" fontWeight="medium" color="white">
            {PROMOTION_BANNER_BUTTON_TEXT}
          </Text>
        </View>
      </LabelLink>
    </View>
  )
}

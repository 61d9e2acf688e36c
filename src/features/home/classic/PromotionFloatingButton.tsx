import { useEffect, useRef } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { links } from '@/platform/links'
import {
  PROMOTION_BANNER_ICON_NAME,
  PROMOTION_BUTTON_BACKGROUND,
  PROMOTION_BUTTON_TEXT,
  PROMOTION_LINK_URL,
} from '@/shell/promotion/promotionConstants'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Icon, LabelLink, Text, View } from '@/uikit'

export interface PromotionProps {
  /** A value of `PageTypes`. */
  pageType: string
  /** Added to the button's events. */
  context?: Record<string, unknown>
  /** Set until the page has loaded. An earlier view event would lack the page's `context`. */
  disableViewTrack?: boolean
}

/** A floating promotion in the corner of a page. */
export function PromotionFloatingButton({
  pageType,
  context,
  disableViewTrack = false,
  onClose,
}: PromotionProps & { onClose?: () => void }) {
  const { trackEvent } = useTracking({
    page: pageType,
    parent_page: pageType,
    card: CardTypes.FLOATING_CARD,
    context,
  })
  const hasTrackedView = useRef(false)
  useEffect(() => {
    if (disableViewTrack || hasTrackedView.current) return
    hasTrackedView.current = true
    trackEvent({ name: EventTypes.VIEW_FLOATING_BUTTON })
  }, [disableViewTrack, trackEvent])

  const openPromotion = () => {
    trackEvent({ name: EventTypes.CLICK_FLOATING_BUTTON })
    onClose?.()
    // The timer isn't cleared on unmount, because `onClose` unmounts this button before the timer fires.
    setTimeout(() => links.openURL(PROMOTION_LINK_URL).catch(() => {}), 500)
  }
  const close = () => {
    trackEvent({ name: EventTypes.CLOSE_FLOATING_BUTTON })
    onClose?.()
  }

  return (
    <NativeView style={styles.corner}>
      <View
        flexDirection="row"
        flexAlignItems="center"
        backgroundColor={PROMOTION_BUTTON_BACKGROUND}
        paddingY={8}
        paddingLeft={12}
        borderRadius={33}
        borderBottomLeftRadius={0}
        borderTopRightRadius={0}
      >
        <LabelLink onClick={openPromotion}>
          <View flexDirection="row" flexAlignItems="center">
            <Icon name={PROMOTION_BANNER_ICON_NAME} tintColor="white" size="large" />
            <View marginLeft={8} maxWidth={114} maxHeight={42}>
              <Text fontWeight="medium" color="white" size="micro" allowFontScaling={false}>
                {PROMOTION_BUTTON_TEXT}
              </Text>
            </View>
          </View>
        </LabelLink>
        <Button
          variant="text"
          icon="close"
          iconColor="white"
          accessibilityLabel="Tutup"
          onClick={close}
        />
      </View>
    </NativeView>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: 20, zIndex: 99999 },
})

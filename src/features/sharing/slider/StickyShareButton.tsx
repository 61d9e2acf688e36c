import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { device } from '@/platform/device'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, useTheme, View } from '@/uikit'
import { DirectShareView, type DirectShareViewProps } from './DirectShareView'
import type { ClassicShareKey } from './useGetShareItem'

interface Props extends DirectShareViewProps {
  containerStyle?: StyleProp<ViewStyle>
}

/** The classic floating share bar, at the bottom of a page. */
export function StickyShareButton({ description, containerStyle, ...row }: Props) {
  const { common } = useTheme()
  const card = CardTypes.FLOATING_CARD
  useTracking(
    { name: EventTypes.SCROLL_VIEW_SHARE, card, context: row.trackingData?.context },
    { dispatchOnMount: true },
  )
  return (
    <View style={[styles.place, containerStyle]}>
      <View
        bordered
        backgroundColor={common.background.primary}
        style={styles.pill}
        qaTag="sticky-share"
      >
        <View flex={1}>
          {/* There is no space for a larger font size beside the buttons. On a small screen there are two lines. */}
          <Text numberOfLines={2} allowFontScaling={false} style={styles.description}>
            {description}
          </Text>
        </View>
        <DirectShareView
          {...row}
          config={row.config ?? barApps}
          description=""
          appearance={{ textColor: common.component.text }}
          style={{ marginTop: 0 }}
          trackingData={{ card, ...row.trackingData }}
        />
      </View>
    </View>
  )
}

const barApps: ReadonlySet<ClassicShareKey> = new Set([
  'WHATSAPP',
  'INSTAGRAM',
  'COPY-TO-CLIPBOARD',
  'FACEBOOK',
  'TWITTER',
])

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: device.systemName === 'android' ? 44 : 20,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 12,
    paddingVertical: 4,
    borderRadius: 28,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  // Two lines are as high as the buttons, so that the bar never covers the end of the page.
  description: { lineHeight: 20 },
})

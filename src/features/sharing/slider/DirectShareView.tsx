import { type ReactNode, useState } from 'react'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { type ScrollTrackHistory, ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { type PaletteName, Text, View } from '@/uikit'
import { type ClassicShareKey, ShareItemIcon, useGetShareItem } from './useGetShareItem'
import { type ClassicShareOptions, useShare } from './useShare'

interface RowStyleProps extends Pick<ClassicShareOptions, 'config'> {
  /** The label before the buttons. */
  description?: string
  appearance?: { textColor?: PaletteName }
  style?: StyleProp<ViewStyle>
}

export type DirectShareViewProps = ClassicShareOptions & RowStyleProps

/** A row of buttons that share directly to an app. */
export function DirectShareView(props: DirectShareViewProps) {
  const { description, appearance, style, config, ...options } = props
  const { shareActionHandler, instagramStoriesShareModalSlider } = useShare(options)
  return (
    <DirectShareRow {...{ description, appearance, style, config }} onShare={shareActionHandler}>
      {instagramStoriesShareModalSlider}
    </DirectShareRow>
  )
}

interface RowProps extends RowStyleProps {
  onShare: (key: ClassicShareKey) => void
  /** The sheet that one of the buttons opens. */
  children?: ReactNode
}

/** `DirectShareView` without `useShare`, for a page that composes its own link and Instagram card. */
export function DirectShareRow(props: RowProps) {
  const { description = 'Bagikan:', appearance, style, config = allApps, onShare, children } = props
  const items = useGetShareItem(config, onShare)
  const [history] = useState<ScrollTrackHistory>(() => new Map())
  const color = appearance?.textColor ?? 'white'
  return (
    <View flexDirection="row" flexAlignItems="center" style={[{ marginTop: 22 }, style]}>
      {children}
      <View marginRight={6}>
        <Text size="small" color={color}>
          {description}
        </Text>
      </View>
      {items.map(({ key, title, icon, qaTag, action }) => (
        <ScrollTracking
          key={key}
          id={`${title}-share-button`}
          index={2}
          scrollType={EventTypes.SCROLL_VIEW_SHARE}
          card={CardTypes.SINGLE_CARD}
          context={{ medium: getImpressionMedium(key), card_name: CardNames.INFORMATION_CARD }}
          scrollTrackHistory={history}
        >
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={qaTag}
            testID={qaTag}
            style={{ paddingHorizontal: 5, paddingVertical: 8 }}
            onPress={action}
          >
            <ShareItemIcon icon={icon} tintColor={color} />
          </TouchableOpacity>
        </ScrollTracking>
      ))}
    </View>
  )
}

export const allApps: ReadonlySet<ClassicShareKey> = new Set([
  'INSTAGRAM',
  'FACEBOOK',
  'LINE',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
])

const getImpressionMedium = (key: ClassicShareKey) =>
  key === 'COPY-TO-CLIPBOARD' ? 'copy-url' : key.toLowerCase()

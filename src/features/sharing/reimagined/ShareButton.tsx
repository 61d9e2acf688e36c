import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useStableCallback } from '@/shell/useStableCallback'
import { TouchMargin } from '@/uikit'
import { BaseButton, type colors, Icon } from '@/uikit2'
import { getShareItems, type ShareKey } from './getShareItems'
import { type ShareSheetOptions, useShareSheet } from './useShareSheet'

interface Props extends ShareSheetOptions {
  size?: ComponentProps<typeof Icon>['size']
  config?: ReadonlySet<ShareKey>
  /** The style of the box around each icon. */
  style?: StyleProp<ViewStyle>
  appearance?: { textColor?: keyof typeof colors }
}

/** The icons to share a piece of content. The parent lays them out. */
export function ShareButton({
  size = 'small',
  config = allMedia,
  style,
  appearance,
  ...options
}: Props) {
  // Stable, so that the icons don't re-render when a list recycles their card for another story.
  const share = useStableCallback(useShareSheet(options).shareActionHandler)
  return getShareItems(config).map(({ key, icon, qaTag }) => (
    <BaseButton key={key} qaTag={qaTag} style={style} onClick={() => share(key)}>
      <Icon name={icon} size={size} tintColor={appearance?.textColor} />
      <TouchMargin x={3} y={8} />
    </BaseButton>
  ))
}

const allMedia: ReadonlySet<ShareKey> = new Set([
  'INSTAGRAM',
  'FACEBOOK',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
])

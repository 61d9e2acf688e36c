import type { ComponentProps } from 'react'
import { StickyBottomView } from '@/navigation/StickyBottomView'
import { TouchMargin } from '@/uikit'
import { BaseButton, Icon, Text, useTheme, View } from '@/uikit2'
import { getShareItems, type ShareKey } from './getShareItems'
import { type ShareSheetOptions, useShareSheet } from './useShareSheet'

interface Props extends ShareSheetOptions {
  animatedStyle?: ComponentProps<typeof StickyBottomView>['animatedStyle']
}

/** A floating bar with the most used ways to share a page. */
export function StickyBottomShareView({ animatedStyle, ...options }: Props) {
  const { common } = useTheme()
  const { shareActionHandler } = useShareSheet(options)
  return (
    <StickyBottomView animatedStyle={animatedStyle}>
      <View flexDirection="row" flexAlignItems="center" flexGap={GAP} paddingX={16} paddingY={8}>
        <View flex={1}>
          <Text>Bagikan</Text>
        </View>
        {getShareItems(options.image ? mediaWithPicture : media).map(({ key, icon, qaTag }) => (
          <BaseButton key={key} qaTag={qaTag} onClick={() => shareActionHandler(key)}>
            <View padding={4}>
              <Icon name={icon} tintColor={common.component.text} />
            </View>
            <TouchMargin x={GAP / 2} y={8} />
          </BaseButton>
        ))}
      </View>
    </StickyBottomView>
  )
}

const GAP = 4

const media: ReadonlySet<ShareKey> = new Set(['WHATSAPP', 'COPY-TO-CLIPBOARD', 'MORE'])
const mediaWithPicture: ReadonlySet<ShareKey> = new Set([
  'WHATSAPP',
  'INSTAGRAM',
  'COPY-TO-CLIPBOARD',
  'MORE',
])

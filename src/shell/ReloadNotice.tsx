import type { ComponentType, ReactNode } from 'react'
import { Icon } from '@/uikit'
import { BaseButton, Text as DefaultText, View } from '@/uikit2'

interface Props {
  /** Says what couldn't be loaded. */
  title: string
  icon?: 'refresh' | 'repeat'
  /** The classic kit's `Text`, for a notice in the colours of the classic interface. */
  Text?: ComponentType<{ fontWeight?: 'bold'; colorScheme: 'secondary'; children: ReactNode }>
  onRetry: () => void
}

export const ReloadNotice = ({ title, icon = 'refresh', Text = DefaultText, onRetry }: Props) => (
  <BaseButton onClick={onRetry} style={{ alignItems: 'center', gap: 4, padding: 12 }}>
    <Text fontWeight="bold" colorScheme="secondary">
      {title}
    </Text>
    <View flexDirection="row" flexAlignItems="center" flexGap={4}>
      <Icon name={icon} size="m-small" tintColor="secondary" />
      <Text colorScheme="secondary">Tap untuk memuat ulang</Text>
    </View>
  </BaseButton>
)

import type { ReactNode } from 'react'
import { Pressable, type PressableProps } from 'react-native'
import { Separator, Text, View } from '@/uikit'

interface Props extends Pick<PressableProps, 'role' | 'aria-checked' | 'disabled' | 'onPress'> {
  title: string
  subtitle?: string
  /** Rendered at the right end. It gets no touches, because the whole row is the button. */
  children: ReactNode
}

export const SettingRow = ({ title, subtitle, children, ...pressableProps }: Props) => (
  <>
    <Pressable role="button" {...pressableProps} style={row}>
      <View flex={1} style={{ gap: 2 }}>
        <Text>{title}</Text>
        {subtitle ? (
          <Text size="small" colorScheme="secondary">
            {subtitle}
          </Text>
        ) : null}
      </View>
      <View aria-hidden style={{ pointerEvents: 'none' }}>
        {children}
      </View>
    </Pressable>
    <Separator />
  </>
)

const row = {
  minHeight: 56,
  paddingHorizontal: 20,
  paddingVertical: 12,
  gap: 16,
  flexDirection: 'row',
  alignItems: 'center',
} as const

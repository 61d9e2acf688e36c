import type { ReactNode } from 'react'
import type { ColorShade } from '../primitives/colorShades'
import { Icon } from '../primitives/Icon'
import type { IconName } from '../primitives/icons'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View, type ViewProps } from '../primitives/View'
import { type BadgeSize, type BadgeType, badgeConfig, getBadgeColorConfig } from './badgeConfig'

export interface BadgeProps extends Omit<ViewProps, 'children'> {
  color?: ColorShade
  size?: BadgeSize
  type?: BadgeType
  iconLeft?: IconName
  iconRight?: IconName
  children?: ReactNode
}

export function Badge({
  color = 'gray',
  size = 'regular',
  type,
  iconLeft,
  iconRight,
  children,
  ...layout
}: BadgeProps) {
  const isDark = useTheme().type === 'dark'
  const { height, gap, textSize, iconSize } = badgeConfig[size]
  const { content, background, border } = getBadgeColorConfig(color, type, isDark)
  return (
    <View
      height={height}
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="center"
      flexAlignSelf="flex-start"
      flexGap={gap}
      paddingX={8}
      borderRadius={4}
      backgroundColor={background}
      borderColor={border}
      borderWidth={border && 1}
      {...layout}
    >
      {iconLeft && <Icon name={iconLeft} size={iconSize} tintColor={content} />}
      <Text
        // Larger letters would be cut off, because the badge has a fixed height.
        allowFontScaling={false}
        color={content}
        size={textSize}
      >
        {children}
      </Text>
      {iconRight && <Icon name={iconRight} size={iconSize} tintColor={content} />}
    </View>
  )
}

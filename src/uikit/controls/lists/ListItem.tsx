import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import type { TextSize } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface ListItemProps {
  data?: {
    title?: string
    titleSize?: TextSize
    /** Rendered right after the title. */
    titleAddon?: ReactNode
    subTitle?: ReactNode
    placeholder?: boolean
    nowrap?: boolean
  }
  leftAddon?: ReactNode
  rightAddon?: ReactNode
  onPress?: (event: GestureResponderEvent) => void
  /** A path inside the app that a press opens. */
  to?: string
  noPadding?: boolean
  placeholder?: boolean
  /** Keeps the title on one line. */
  nowrap?: boolean
  qaTag?: string
}

/** A pressable row of a list. */
export function ListItem(props: ListItemProps) {
  const { leftAddon, rightAddon, noPadding, qaTag = 'list-item' } = props
  const { title, titleSize, titleAddon, subTitle, placeholder, nowrap } = {
    ...props,
    ...props.data,
  }
  const { scheme } = useTheme()
  return (
    <LabelLink
      to={props.to}
      onClick={props.onPress}
      style={{ width: '100%', paddingHorizontal: noPadding ? 0 : 20 }}
    >
      <View flexDirection="row" flexAlignItems="center" qaTag={qaTag}>
        {leftAddon && (
          <View paddingY={10} paddingRight={16}>
            {leftAddon}
          </View>
        )}
        <View flex={1} paddingY={10}>
          <View flexDirection="row" flexAlignItems="center">
            <View flexShrink={1}>
              <Text
                size={titleSize ?? 'regular'}
                placeholder={placeholder}
                numberOfLines={nowrap ? 1 : undefined}
                ellipsizeMode="tail"
                qaTag={title}
              >
                {title}
              </Text>
            </View>
            {titleAddon && <View marginLeft={6}>{titleAddon}</View>}
          </View>
          {typeof subTitle === 'string' ? (
            <Text size="micro" color={scheme.secondary} placeholder={placeholder} qaTag={subTitle}>
              {subTitle}
            </Text>
          ) : (
            subTitle
          )}
        </View>
        {rightAddon && (
          <View paddingY={10} paddingLeft={16} flexAlignSelf="flex-end">
            {rightAddon}
          </View>
        )}
      </View>
    </LabelLink>
  )
}

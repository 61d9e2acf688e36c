import { memo } from 'react'
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import type { ThemeType } from '../../core/theme/createTheme'
import { useTheme } from '../../core/theme/ThemeProvider'

type TagVariant = 'primary' | 'secondary' | 'link' | 'custom'

interface TagColors {
  background: PaletteName
  text: PaletteName
  icon: PaletteName
}

const tagColors: Record<ThemeType, Record<TagVariant, TagColors>> = {
  light: {
    primary: { background: 'gray90', text: 'white', icon: 'white' },
    secondary: { background: 'gray20', text: 'gray90', icon: 'gray60' },
    link: { background: 'smokeDark', text: 'blueDark', icon: 'blueDark' },
    custom: { background: 'red', text: 'white', icon: 'white' },
  },
  dark: {
    primary: { background: 'gray20', text: 'gray90', icon: 'gray90' },
    secondary: { background: 'gray80', text: 'white', icon: 'white' },
    link: { background: 'smokeDark', text: 'blueDark', icon: 'blueDark' },
    custom: { background: 'red', text: 'white', icon: 'white' },
  },
}

export interface TagItemProps {
  title?: string
  variant?: TagVariant
  /** `backgroundColor` and `textColor` are only used by the variant "custom". */
  backgroundColor?: PaletteName
  textColor?: PaletteName
  /** A path inside the app that a press opens. */
  link?: string
  onClick?: (event: GestureResponderEvent) => void
  /**
   * If this is set, the tag has a close icon. The callback is never called: a press anywhere on the tag calls
   * `onClick`.
   */
  onClose?: () => void
  placeholder?: boolean
  disabled?: boolean
  qaTag?: string
  containerStyle?: StyleProp<ViewStyle>
}

export const TagItem = memo(function TagItem(props: TagItemProps) {
  const { title = '', variant = 'link', onClose, placeholder, qaTag } = props
  const themeColors = tagColors[useTheme().type]
  const variantColors = themeColors[variant] ?? themeColors.link
  const custom = variant === 'custom' ? props : {}
  return (
    <LabelLink
      to={props.link}
      onClick={props.onClick}
      qaTag={qaTag}
      disabled={props.disabled || placeholder}
      aria-hidden={placeholder}
    >
      <View
        flexDirection="row"
        flexAlignItems="center"
        borderRadius={41}
        paddingX={16}
        paddingY={8}
        backgroundColor={custom.backgroundColor ?? variantColors.background}
        style={props.containerStyle}
      >
        <View flexJustifyContent="center" flexShrink={1} marginRight={onClose ? 8 : 0}>
          <Text
            size="small"
            fontWeight="medium"
            color={custom.textColor ?? variantColors.text}
            placeholder={placeholder}
            qaTag={qaTag && `label-${qaTag}`}
          >
            {placeholder ? 'Sedang memuat' : title}
          </Text>
        </View>
        {onClose && (
          <Icon name="close" size="x-small" tintColor={custom.textColor ?? variantColors.icon} />
        )}
      </View>
    </LabelLink>
  )
})

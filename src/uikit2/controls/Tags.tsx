import type { Theme } from '../primitives/buildTheme'
import type { ColorName } from '../primitives/colors'
import { Icon } from '../primitives/Icon'
import type { IconName } from '../primitives/icons'
import { isHexColor } from '../primitives/isHexColor'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import type { WhiteSpace } from '../primitives/textTables'
import { View } from '../primitives/View'
import { BaseButton, type BaseButtonProps } from './BaseButton'

type TagVariant = 'primary' | 'secondary' | 'link' | 'custom'

interface TagStyling {
  backgroundHexColor?: string | null
  contentHexColor?: string | null
  textWhiteSpace?: WhiteSpace
}

export interface TagsProps {
  title?: string
  variant?: TagVariant
  /** Whether the tag's text is still loading. */
  placeholder?: boolean
  iconLeft?: IconName
  iconRight?: IconName
  /** Only the variant "custom" uses the colours. All variants use `textWhiteSpace`. */
  tagStyling?: TagStyling
  qaTag?: string
  /** Makes the tag a button or a link. */
  buttonConfig?: Omit<BaseButtonProps, 'children'>
}

export function Tags({ buttonConfig, ...tag }: TagsProps) {
  if (!buttonConfig) return <TagChip {...tag} />
  return (
    <BaseButton {...buttonConfig} qaTag={tag.qaTag} style={[withinRow, buttonConfig.style]}>
      <TagChip {...tag} />
    </BaseButton>
  )
}

function TagChip({
  title = '',
  variant = 'link',
  placeholder = false,
  iconLeft,
  iconRight,
  tagStyling = {},
  qaTag,
}: Omit<TagsProps, 'buttonConfig'>) {
  const theme = useTheme()
  const colors = tagsConfig(theme, tagStyling)[variant]
  const icon = {
    size: 'x-small',
    tintColor: placeholder ? theme.scheme.placeholder : colors.contentColor,
    hexTintColor: colors.contentHexColor,
  } as const
  return (
    <View
      qaTag={qaTag && `content-${qaTag}`}
      minHeight={36}
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="center"
      flexGap={8}
      paddingX={12}
      paddingY={8}
      backgroundColor={colors.backgroundColor}
      backgroundHexColor={colors.backgroundHexColor}
      // All variants have a border, so that they have the same size.
      borderWidth={1}
      borderColor={colors.borderColor ?? 'transparent'}
    >
      {iconLeft && <Icon name={iconLeft} {...icon} />}
      <Text
        qaTag={qaTag && `label-${qaTag}`}
        size="small"
        fontWeight="medium"
        color={colors.contentColor}
        hexColor={colors.contentHexColor}
        whiteSpace={tagStyling.textWhiteSpace}
        placeholder={placeholder}
        style={shrinking}
      >
        {placeholder ? 'Sedang memuat' : title}
      </Text>
      {iconRight && <Icon name={iconRight} {...icon} />}
    </View>
  )
}

const withinRow = { maxWidth: '100%' } as const
const shrinking = { flexShrink: 1 }

interface TagColors {
  contentColor?: ColorName
  backgroundColor?: ColorName
  borderColor?: ColorName
  contentHexColor?: string
  backgroundHexColor?: string
}

function tagsConfig({ scheme }: Theme, custom: TagStyling): Record<TagVariant, TagColors> {
  const hex = (color: string | null | undefined) => (isHexColor(color) ? color : undefined)
  return {
    primary: { contentColor: scheme.backgroundPrimary, backgroundColor: scheme.textPrimary },
    secondary: {
      contentColor: scheme.textSecondary,
      backgroundColor: scheme.backgroundPrimary,
      borderColor: scheme.separator,
    },
    link: { contentColor: 'blue70', backgroundColor: 'blue5' },
    custom: {
      contentHexColor: hex(custom.contentHexColor),
      backgroundHexColor: hex(custom.backgroundHexColor),
    },
  }
}

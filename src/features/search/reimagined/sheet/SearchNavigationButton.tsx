/*
 * Draws one link row of the search sheet, an underlined title with a chevron at the far end, and
 * leads to `to` when pressed.
 */
import { BaseButton, Icon, Text, useTheme, View } from '@/uikit2'

interface Props {
  /** A path in the app. */
  to: string
  /**
   * A long title shrinks within the row, which leaves the chevron its space.
   */
  title: string
}

export function SearchNavigationButton({ to, title }: Props) {
  const { common } = useTheme()
  return (
    <BaseButton to={to}>
      <View flexDirection="row" flexAlignItems="center" flexJustifyContent="space-between">
        <View flexShrink={1}>
          <Text family="serif" fontWeight="bold" underline>
            {title}
          </Text>
        </View>
        <Icon name="chevron-right" tintColor={common.component.text} />
      </View>
    </BaseButton>
  )
}

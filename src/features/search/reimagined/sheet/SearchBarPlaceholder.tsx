import { BaseButton, Icon, Text, useTheme, View } from '@/uikit2'
import { SEARCH_HINT } from '../floating/SearchField'

/** A button in the search sheet that looks like the search bar. A press closes the sheet and opens the search bar. */
export function SearchBarPlaceholder({ onClick }: { onClick: () => void }) {
  const { common } = useTheme()
  return (
    <BaseButton onClick={onClick}>
      <View
        height={56}
        flexDirection="row"
        flexAlignItems="center"
        flexGap={12}
        paddingX={20}
        borderRadius={28}
        backgroundColorScheme="secondary"
      >
        <Icon name="search" tintColor={common.component.text} />
        <View flexShrink={1}>
          <Text colorScheme="placeholder" numberOfLines={1}>
            {SEARCH_HINT}
          </Text>
        </View>
      </View>
    </BaseButton>
  )
}

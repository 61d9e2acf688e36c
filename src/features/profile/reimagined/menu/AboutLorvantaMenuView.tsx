import { BaseButton, Icon, Text, View } from '@/uikit2'
import type { AboutHead } from '../../menu/MenuSectionItem'

/** Opens and closes the rows about the company. */
export function AboutLorvantaMenuView({ name, onClick, isVisible }: AboutHead) {
  return (
    <BaseButton onClick={onClick}>
      <View
        flexDirection="row"
        flexAlignItems="center"
        flexGap={16}
        paddingX={20}
        paddingY={16}
        backgroundColorScheme="primary"
      >
        <View flex={1}>
          <Text>{name}</Text>
        </View>
        <Icon name={isVisible ? 'chevron-up' : 'chevron-down'} tintColor="primary" />
      </View>
    </BaseButton>
  )
}

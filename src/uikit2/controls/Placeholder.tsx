import type { DimensionValue } from 'react-native'
import type { Ratio } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'

/** A grey block in the place of a picture, with two skeleton lines where its title will be. */
export function Placeholder({ ratio, width = '100%' }: { ratio: Ratio; width?: DimensionValue }) {
  return (
    <View
      width={width}
      flexDirection="column"
      flexJustifyContent="flex-end"
      flexGap={8}
      paddingBottom={20}
      backgroundColorScheme="placeholder"
      style={{ aspectRatio: ratio[0] / ratio[1] }}
    >
      <View paddingX={20}>
        <Text colorScheme="placeholder" placeholder numberOfLines={2}>
          {filler}
        </Text>
      </View>
    </View>
  )
}

const filler =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua'

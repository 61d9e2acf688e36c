import { Text } from 'react-native'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import { fontLineHeight, fontSizeMap, type TextSize } from '../primitives/textTables'

/** One emoji. An unknown `size` counts as "regular". */
export function Reaction({ emoji, size = 'regular' }: { emoji: string; size?: TextSize }) {
  const { common } = useTheme()
  const knownSize = Object.hasOwn(fontSizeMap, size) ? size : 'regular'
  const textStyle = {
    fontSize: fontSizeMap[knownSize],
    lineHeight: fontLineHeight[knownSize],
    // Only visible if the system's emoji have no colours.
    color: colors[common.component.text],
  }
  return <Text style={textStyle}>{emoji}</Text>
}

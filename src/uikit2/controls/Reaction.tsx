import { Text } from 'react-native'
import { fontLineHeight, fontSizeMap, type TextSize } from '../primitives/textTables'

/** One emoji. A size that the text scale doesn't know counts as "regular". */
export function Reaction({ emoji, size = 'regular' }: { emoji: string; size?: TextSize }) {
  const known = Object.hasOwn(fontSizeMap, size) ? size : 'regular'
  return (
    <Text style={{ fontSize: fontSizeMap[known], lineHeight: fontLineHeight[known] }}>{emoji}</Text>
  )
}

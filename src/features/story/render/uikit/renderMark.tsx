import { Text, type TextStyle } from 'react-native'
import type { RenderPlugin } from '@/document/engine/types'

/**
 * Uses React Native's `Text`, which inherits the styles of the text around it. `Text` from `@/uikit` would set its own
 * font, size and colour.
 */
export const renderMark: RenderPlugin['renderMark'] = ({ attributes, mark, children }, _, next) => {
  const type = mark.type.toLowerCase()
  if (!Object.hasOwn(markStyles, type)) return next()
  return (
    <Text {...attributes} style={markStyles[type]}>
      {children}
    </Text>
  )
}

// Colours are marks of an older editor. They have no effect.
const markStyles: Record<string, TextStyle | undefined> = {
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  superscript: { fontSize: 14 },
  subscript: { fontSize: 14 },
  regular: undefined,
  cyan: undefined,
  gray: undefined,
  red: undefined,
  green: undefined,
  blue: undefined,
  orange: undefined,
  white: undefined,
}

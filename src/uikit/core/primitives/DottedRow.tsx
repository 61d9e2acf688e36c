import { Children, type ReactNode } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { Text, type TextProps } from './Text'

const DOT_WIDTH = 14
/** The padding above and below the entries. Without it the row would clip the touch areas of its buttons. */
const TOUCH_MARGIN = 8

/**
 * Short entries with dots between them. An entry that doesn't fit moves to the next line as a whole. Its dot is then
 * outside the left edge, where it is clipped.
 */
export function DottedRow({ dot, children }: { dot: TextProps; children: ReactNode }) {
  return (
    <NativeView style={styles.frame}>
      <NativeView style={styles.lines}>
        {Children.toArray(children).map((child, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries keep no state
          <NativeView key={position} style={styles.entry}>
            <NativeView style={styles.dot}>{position > 0 && <Text {...dot}>·</Text>}</NativeView>
            {child}
          </NativeView>
        ))}
      </NativeView>
    </NativeView>
  )
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    paddingVertical: TOUCH_MARGIN,
    marginVertical: -TOUCH_MARGIN,
    pointerEvents: 'box-none',
  },
  lines: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -DOT_WIDTH },
  entry: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: DOT_WIDTH, alignItems: 'center' },
})

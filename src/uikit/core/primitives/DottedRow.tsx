import { Children, type ReactNode } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { Text, type TextProps } from './Text'

const DOT_WIDTH = 14
/** The row cuts off what lies outside, so it leaves room for the taps above and below its buttons. */
const TOUCH_ROOM = 8

/**
 * Short entries with a dot between them. One that doesn't fit moves to the next line whole, and its
 * dot then lies beyond the left edge, where it is cut off.
 */
export function DottedRow({ dot, children }: { dot: TextProps; children: ReactNode }) {
  return (
    <NativeView style={styles.frame}>
      <NativeView style={styles.lines}>
        {Children.toArray(children).map((child, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries keep no state
          <NativeView key={place} style={styles.entry}>
            <NativeView style={styles.dot}>{place > 0 && <Text {...dot}>·</Text>}</NativeView>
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
    paddingVertical: TOUCH_ROOM,
    marginVertical: -TOUCH_ROOM,
    pointerEvents: 'box-none',
  },
  lines: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -DOT_WIDTH },
  entry: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: DOT_WIDTH, alignItems: 'center' },
})

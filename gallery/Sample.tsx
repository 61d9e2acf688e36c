import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

interface Props {
  /** The component's name, and what is special about this variant. */
  name: string
  /** Uses the whole width of the page. */
  isWide?: boolean
  children: ReactNode
}

/** One example in a section, with its `name` above it. */
export function Sample({ name, isWide, children }: Props) {
  return (
    <View style={styles.sample}>
      <Text style={styles.name}>{name}</Text>
      <View style={[styles.content, isWide && styles.wide]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  sample: { gap: 12 },
  // Readable on the backgrounds of both themes.
  name: { fontSize: 12, fontWeight: '700', color: '#75808a' },
  content: { gap: 12 },
  wide: { marginHorizontal: -16 },
})

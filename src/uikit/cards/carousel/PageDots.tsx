import { View as NativeView, StyleSheet, TouchableOpacity } from 'react-native'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

interface Props {
  count: number
  current: number
  onPress: (index: number) => void
}

export function PageDots({ count, current, onPress }: Props) {
  const { scheme } = useTheme()
  return (
    <NativeView style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: dots have no id
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`Kartu ${index + 1}`}
          aria-selected={index === current}
          hitSlop={touchMargin}
          onPress={() => onPress(index)}
          style={[
            styles.dot,
            index === current
              ? { width: 12, backgroundColor: colors.red }
              : { width: 8, backgroundColor: colors[scheme.backgroundSecondary] },
          ]}
        />
      ))}
    </NativeView>
  )
}

const touchMargin = { top: 12, bottom: 12, left: 2, right: 2 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', width: '100%', marginTop: 5 },
  dot: { height: 5, marginHorizontal: 2, borderRadius: 5 },
})

import { useTheme } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'

/** Stands where a page isn't built yet and names it, so that every way to it can be walked. */
export function UnbuiltPage({ title }: { title: string }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      <Text style={[styles.note, { color: colors.text }]}>Halaman ini sedang disiapkan.</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  note: { fontSize: 14, opacity: 0.6, textAlign: 'center' },
})

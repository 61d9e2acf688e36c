import { lazy, Suspense } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { GalleryProviders } from './GalleryProviders'
import { sections } from './sections'

const address = new URL(globalThis.location.href)
const name = address.pathname.split('/').filter(Boolean).pop() ?? ''
const theme = address.searchParams.get('theme') === 'dark' ? 'dark' : 'light'
const Section = sections[name] ? lazy(sections[name]) : null

/** Every component of both kits with its variants: /gallery/FirstButton?theme=dark shows one family. */
export default function Gallery() {
  return (
    <GalleryProviders theme={theme}>
      <ScrollView style={[styles.page, theme === 'dark' && styles.dark]}>
        {Section ? (
          <Suspense fallback={null}>
            <View testID="gallery-section" style={styles.section}>
              <Section />
            </View>
          </Suspense>
        ) : (
          <Index />
        )}
      </ScrollView>
    </GalleryProviders>
  )
}

function Index() {
  return Object.keys(sections).map(section => (
    <View key={section} style={styles.row}>
      <Text style={[styles.name, theme === 'dark' && styles.nameDark]}>{section}</Text>
      {['light', 'dark'].map(choice => (
        <Text
          key={choice}
          role="link"
          style={styles.link}
          onPress={() => globalThis.location.assign(`/gallery/${section}?theme=${choice}`)}
        >
          {choice}
        </Text>
      ))}
    </View>
  ))
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  dark: { backgroundColor: '#121212' },
  section: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', gap: 16, padding: 12 },
  name: { flex: 1, fontSize: 16, color: '#222222' },
  nameDark: { color: '#eeeeee' },
  link: { fontSize: 16, color: '#00757f' },
})

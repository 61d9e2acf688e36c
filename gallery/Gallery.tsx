import { lazy, Suspense } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { GalleryProviders } from './GalleryProviders'
import { groups, loadSection } from './sections'

const address = new URL(globalThis.location.href)
const sectionName = address.pathname.split('/').filter(Boolean).pop() ?? ''
const theme = address.searchParams.get('theme') === 'dark' ? 'dark' : 'light'

const all = groups.flatMap(({ sections }) => sections)
const sectionIndex = all.findIndex(({ name }) => name === sectionName)
const Section = sectionIndex < 0 ? null : lazy(() => loadSection(sectionName))

/** Shows every component of both kits with its variants. /gallery/FirstButton?theme=dark opens one section. */
export default function Gallery() {
  return (
    <GalleryProviders theme={theme}>
      <ScrollView style={[styles.page, theme === 'dark' && styles.dark]}>
        <Head title={all[sectionIndex]?.title ?? 'Gallery'} />
        {Section ? (
          <Suspense fallback={null}>
            <View testID="gallery-section" style={styles.section}>
              <Section />
            </View>
            <Neighbours />
          </Suspense>
        ) : (
          <Index />
        )}
      </ScrollView>
    </GalleryProviders>
  )
}

function Head({ title }: { title: string }) {
  const other = theme === 'dark' ? 'light' : 'dark'
  return (
    <View style={[styles.row, styles.head]}>
      {Section && <Link to="" title="‹ All" />}
      <Text role="heading" style={[styles.title, textColor]}>
        {title}
      </Text>
      <Link to={Section ? sectionName : ''} linkTheme={other} title={other} />
    </View>
  )
}

function Index() {
  return groups.map(({ title, sections }) => (
    <View key={title} style={styles.group}>
      <Text role="heading" style={[styles.groupTitle, textColor]}>
        {title}
      </Text>
      <View style={styles.list}>
        {sections.map(section => (
          <View key={section.name} style={styles.entry}>
            <Link to={section.name} title={section.title} />
          </View>
        ))}
      </View>
    </View>
  ))
}

function Neighbours() {
  const [previous, next] = [all[sectionIndex - 1], all[sectionIndex + 1]]
  return (
    <View style={[styles.row, styles.neighbours]}>
      <View style={styles.half}>
        {previous && <Link to={previous.name} title={`‹ ${previous.title}`} />}
      </View>
      {next && <Link to={next.name} title={`${next.title} ›`} />}
    </View>
  )
}

interface LinkProps {
  to: string
  title: string
  linkTheme?: string
}

function Link({ to, title, linkTheme = theme }: LinkProps) {
  const href = { href: `/gallery/${to}?theme=${linkTheme}` }
  return (
    <Text {...href} style={[styles.link, theme === 'dark' && styles.linkOnDark]}>
      {title}
    </Text>
  )
}

const textColor = { color: theme === 'dark' ? '#eeeeee' : '#222222' }
const line = theme === 'dark' ? '#333333' : '#dddddd'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  // The background of each kit's dark theme.
  dark: { backgroundColor: sectionName.startsWith('First') ? '#0d0d0d' : '#141414' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  head: { height: 56, borderBottomWidth: 1, borderColor: line },
  title: { flex: 1, fontSize: 20, fontWeight: '700' },
  section: { padding: 16, gap: 32 },
  neighbours: { minHeight: 56, borderTopWidth: 1, borderColor: line },
  half: { flex: 1 },
  group: { padding: 16, gap: 8 },
  groupTitle: { fontSize: 16, fontWeight: '700' },
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { width: '50%' },
  link: { fontSize: 16, lineHeight: 36, color: '#00757f' },
  linkOnDark: { color: '#4fc3c9' },
})

import { registerRootComponent } from 'expo'
import { FlatList, Image, StyleSheet, Text, View } from 'react-native'

interface Card {
  texts: string[]
  picture?: string
}

/** What the app drew, written here by the benchmark before the page loads. */
const { cards } = globalThis as unknown as { cards: Card[] }

/** The same texts and pictures as the app's, with nothing around them: what the app costs is the rest. */
function BarePage() {
  return (
    <FlatList
      style={styles.list}
      data={cards}
      keyExtractor={(_card, index) => String(index)}
      renderItem={({ item }) => (
        <View style={styles.card}>
          {item.picture && <Image source={{ uri: item.picture }} style={styles.picture} />}
          {item.texts.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a card's texts never change places
            <Text key={index} style={index === 0 ? styles.title : styles.text}>
              {text}
            </Text>
          ))}
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  card: { padding: 20, gap: 8, borderBottomWidth: 8, borderBottomColor: '#eeeeee' },
  picture: { width: '100%', aspectRatio: 1 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  text: { fontSize: 16, lineHeight: 24 },
})

registerRootComponent(BarePage)

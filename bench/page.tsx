import { registerRootComponent } from 'expo'
import { FlatList, Image, StyleSheet, Text, View } from 'react-native'

interface Card {
  texts: string[]
  picture?: string
}

/** The cards that the app has rendered. The benchmark sets them before the page loads. */
const { cards } = globalThis as unknown as { cards: Card[] }

/**
 * Renders only the texts and pictures of the app's cards. The app's figures minus those of this page are the cost of
 * the app's own code.
 */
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
            // biome-ignore lint/suspicious/noArrayIndexKey: the order of a card's texts never changes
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

/*
 * Lists the palette as swatches, and then the roles of the current theme with the colours they
 * point to. Both lists use `Color`; the second first looks up a role's colour name in `colors`, so
 * its swatches follow the theme while the first list stays the same.
 */
import { Text as NativeText, View as NativeView, StyleSheet } from 'react-native'
import { colors, Text, ThemeConsumer } from '@/uikit'
import { Sample } from '../Sample'

export default function FirstColors() {
  // `input` is a nested group of roles. It is taken out and spread beside the others, because a
  // swatch needs a role with a single colour name.
  return (
    <>
      <Sample name="colors">
        <NativeView style={styles.list}>
          {Object.entries(colors).map(([name, value]) => (
            <Color key={name} name={name} value={value} />
          ))}
        </NativeView>
      </Sample>
      <Sample name="ThemeConsumer: what the roles of this theme are coloured with">
        <ThemeConsumer>
          {({ scheme: { input, ...roles } }) => (
            <NativeView style={styles.list}>
              {Object.entries({ ...roles, ...input }).map(([role, name]) => (
                <Color key={role} name={`${role}: ${name}`} value={colors[name]} />
              ))}
            </NativeView>
          )}
        </ThemeConsumer>
      </Sample>
    </>
  )
}

function Color({ name, value }: { name: string; value: string }) {
  return (
    <NativeView style={styles.color}>
      <NativeView style={[styles.patch, { backgroundColor: value }]} />
      <NativeView style={styles.name}>
        <Text size="micro">{name}</Text>
        <NativeText style={styles.value}>{value}</NativeText>
      </NativeView>
    </NativeView>
  )
}

/**
 * Two swatches of 50% fill a row exactly. That is why the list has only a `rowGap`: a gap between
 * columns would push the second one to the next line.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  color: { flexDirection: 'row', alignItems: 'center', width: '50%', gap: 8 },
  patch: { width: 32, height: 32, borderRadius: 6, borderWidth: 1, borderColor: '#88888855' },
  name: { flex: 1 },
  value: { fontSize: 10, color: '#75808a' },
})

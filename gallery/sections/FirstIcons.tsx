/*
 * Shows the kit's icons and logos in four samples, each a wrapping grid of captioned pictures. Two
 * grids run through lists of sizes and tints, while the other two are filled from the manifest in
 * useUikit, so a picture added to the right folder there appears without a change here. A manifest
 * key is filtered by extension and by folder, then either cut down to a bare name for Icon or
 * passed to getUrl for Image.
 */
import { View as NativeView, StyleSheet } from 'react-native'
import { Icon, Image, Text, useUikit } from '@/uikit'
import { iconSizesMap } from '@/uikit/core/primitives/iconSizes'
import { Sample } from '../Sample'

/**
 * Object.keys is typed as string[], so the cast restores the size names that Icon accepts.
 */
const sizes = Object.keys(iconSizesMap) as (keyof typeof iconSizesMap)[]
const tints = ['primary', 'secondary', 'cyan', 'red'] as const

/** Every picture in the kit's manifest that a phone can display. */
export default function FirstIcons() {
  const { assetsMap, getUrl } = useUikit()
  // The pattern is case-sensitive and tied to the end of the key: a key ending in .png passes, one
  // ending in .svg or .jpeg does not.
  const keys = [...assetsMap.keys()].filter(key => /\.(png|jpg)$/.test(key))
  // The slash after the folder keeps 'logos' from also matching a folder such as 'logos-old'.
  const inFolder = (folder: string) => keys.filter(key => key.startsWith(`assets/${folder}/`))
  return (
    <>
      <Sample name="Icon: sizes">
        <NativeView style={styles.list}>
          {sizes.map(size => (
            <Picture key={size} name={size}>
              <Icon name="heart-red" size={size} />
            </Picture>
          ))}
        </NativeView>
      </Sample>
      <Sample name="Icon: in colours of the palette">
        <NativeView style={styles.list}>
          {tints.map(tint => (
            <Picture key={tint} name={tint}>
              <Icon name="share" tintColor={tint} />
            </Picture>
          ))}
        </NativeView>
      </Sample>
      <Sample name="Icon: names">
        <NativeView style={styles.list}>
          {inFolder('icons-mobile')
            .map(nameOf)
            .map(name => (
              <Picture key={name} name={name}>
                <NativeView style={styles.ground}>
                  <Icon name={name} />
                </NativeView>
              </Picture>
            ))}
        </NativeView>
      </Sample>
      <Sample name="Logos and state pictures, by getUrl">
        <NativeView style={styles.list}>
          {inFolder('logos').map(key => (
            <Picture key={key} name={nameOf(key)}>
              <NativeView style={styles.ground}>
                <Image background={getUrl(key)} width={80} height={56} objectFit="contain" />
              </NativeView>
            </Picture>
          ))}
        </NativeView>
      </Sample>
    </>
  )
}

/**
 * The greedy first half removes everything up to the last slash and the second half the extension,
 * so 'assets/icons-mobile/share.png' becomes 'share'. The g flag is needed for both cuts to happen
 * in one call.
 */
const nameOf = (key: string) => key.replace(/^.*\/|\.\w+$/g, '')

function Picture({ name, children }: { name: string; children: React.ReactNode }) {
  return (
    <NativeView style={styles.picture}>
      {children}
      <Text size="xmicro" textAlign="center">
        {name}
      </Text>
    </NativeView>
  )
}

/**
 * Four pictures of 25% fill a row exactly, so the list has only a rowGap: a gap between columns
 * would push the fourth picture to the next row. The space between neighbours comes from the
 * padding inside each picture.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  picture: { width: '25%', alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  // A background on which both white and black pictures are visible.
  ground: { padding: 4, borderRadius: 6, backgroundColor: '#9db3b8' },
})

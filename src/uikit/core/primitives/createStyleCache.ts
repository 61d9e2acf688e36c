import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const MAX_STYLES = 2000

/**
 * Caches the styles of a component that is rendered thousands of times. Equal props get the same style object, so React
 * Native doesn't compare the styles again, and in a browser the class names aren't computed again. Each new value of a
 * cached prop adds a style to the cache. So if a length changes all the time, pass it in `style` and not as a prop.
 */
export function createStyleCache<Style extends ViewStyle | TextStyle | ImageStyle>(
  stylePropNames: ReadonlySet<string>,
) {
  const styles = new Map<string, Style>()

  /** `context` is a key for everything else that the style depends on, such as the theme. */
  return function splitStyleProps<Props extends object>(
    props: Props,
    context: string,
    makeStyle: () => Style,
  ) {
    const others: Record<string, unknown> = {}
    let key = context
    for (const name in props) {
      if (stylePropNames.has(name)) key += ` ${name}:${props[name]}`
      else others[name] = props[name]
    }
    let style = styles.get(key)
    if (!style) {
      if (styles.size === MAX_STYLES) styles.clear()
      style = StyleSheet.create({ style: makeStyle() }).style
      styles.set(key, style)
    }
    return { style, others }
  }
}

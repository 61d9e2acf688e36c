import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const mostStyles = 2000

/**
 * Keeps the styles of a component that is drawn thousands of times. Equal looks get the very same
 * object, in which a phone has nothing to compare and for which a browser knows the class names.
 * A length that changes all the time belongs in the element's own style instead.
 */
export function createStyleCache<Style extends ViewStyle | TextStyle | ImageStyle>(
  lookNames: ReadonlySet<string>,
) {
  const styles = new Map<string, Style>()

  /** `surroundings` names all that the style depends on besides the props. */
  return function splitLook<Props extends object>(
    props: Props,
    surroundings: string,
    makeStyle: () => Style,
  ) {
    const others: Record<string, unknown> = {}
    let key = surroundings
    for (const name in props) {
      if (lookNames.has(name)) key += ` ${name}:${props[name]}`
      else others[name] = props[name]
    }
    let style = styles.get(key)
    if (!style) {
      if (styles.size === mostStyles) styles.clear()
      style = StyleSheet.create({ look: makeStyle() }).look
      styles.set(key, style)
    }
    return { style, others }
  }
}

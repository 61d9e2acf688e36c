import { type StyleProp, StyleSheet } from 'react-native'

/** A style property with its value. A falsy declaration is skipped. */
export type Declaration =
  readonly [property: string, value: unknown] | false | 0 | '' | null | undefined

const sides = ['Top', 'Right', 'Bottom', 'Left']
const corners = ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight']

/** Sorted from broad to narrow, because in React Native a narrower property overrides a broader one. */
const shorthands: Record<string, readonly string[]> = {
  margin: sides.map(side => `margin${side}`),
  marginVertical: ['marginTop', 'marginBottom'],
  marginHorizontal: ['marginLeft', 'marginRight'],
  padding: sides.map(side => `padding${side}`),
  paddingVertical: ['paddingTop', 'paddingBottom'],
  paddingHorizontal: ['paddingLeft', 'paddingRight'],
  borderWidth: sides.map(side => `border${side}Width`),
  borderColor: sides.map(side => `border${side}Color`),
  borderRadius: corners.map(corner => `border${corner}Radius`),
}

/**
 * Builds a style from declarations. A later one overrides an earlier one, as in CSS, and the caller's own style
 * overrides all. In React Native a single side (`marginLeft`) overrides its shorthand (`margin`) in any order, so each
 * shorthand is replaced by its single sides.
 */
export function composeStyle<Style extends object>(
  declarations: readonly Declaration[],
  callerStyle?: StyleProp<Style>,
): Style {
  const style: Record<string, unknown> = {}
  for (const declaration of declarations) if (declaration) applyDeclaration(style, ...declaration)
  return mergeStyle(style as Style, callerStyle)
}

/** Merges the caller's style over one that `composeStyle` has built. */
export function mergeStyle<Style extends object>(
  base: Style,
  callerStyle: StyleProp<Style>,
): Style {
  if (!callerStyle) return base
  const style = { ...base } as Record<string, unknown>
  const overrides = (StyleSheet.flatten(callerStyle) ?? {}) as Record<string, unknown>
  const shorthandNames = ['flex', ...Object.keys(shorthands)]
  for (const name of shorthandNames)
    if (overrides[name] != null) applyDeclaration(style, name, overrides[name])
  for (const name of Object.keys(overrides))
    if (!shorthandNames.includes(name)) style[name] = overrides[name]
  return style as Style
}

function applyDeclaration(style: Record<string, unknown>, property: string, value: unknown) {
  if (property === 'flex') return Object.assign(style, flexParts(Number(value)))
  const length = withoutUnit(value)
  for (const name of shorthands[property] ?? [property]) style[name] = length
}

function flexParts(flex: number) {
  if (flex > 0) return { flexGrow: flex, flexShrink: 1, flexBasis: '0%' }
  return { flexGrow: 0, flexShrink: -flex, flexBasis: 'auto' }
}

/** Turns "24px" into 24, because React Native's styles don't support "px". */
function withoutUnit(value: unknown) {
  const pixels = typeof value === 'string' && /^(-?[\d.]+)px$/.exec(value)
  return pixels ? Number(pixels[1]) : value
}

import { screen } from '@testing-library/react-native'
import { processColor, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { reportProblem } from './problems'
import { height, width } from './screenSize'
import { findWrongKeyboardPage, getAncestors, inspectTouches, type View } from './touches'

export const measures = { rowHeight: 100 }

const nativeViews = (): View[] =>
  screen.UNSAFE_root.findAll((view: View) => typeof view.type === 'string')
const laidOut = new WeakSet<View>()
const keptProps = new WeakMap<View, Record<string, unknown>>()

/**
 * Calls `onLayout` for new views, and returns whether there are any. The test renderer doesn't, and many views render
 * their content only after this event.
 */
export function layOutNewViews() {
  let isNew = false
  for (const view of nativeViews()) {
    findStaleProps(view)
    if (!view.props.onLayout || laidOut.has(view)) continue
    laidOut.add(view)
    isNew = true
    const fills =
      /Scroll/.test(String(view.type)) || StyleSheet.flatten(view.props.style)?.flex === 1
    // Only rows are low. A page begins below its header, which would otherwise lie under the status bar.
    const ownHeight = isInList(view) ? measures.rowHeight : 100
    const layout = { x: 0, y: 0, width, height: fills ? height : ownHeight }
    view.props.onLayout({ nativeEvent: { layout }, persist() {} })
  }
  return isNew
}

const isInList = ({ parent }: View): boolean =>
  parent !== null && (/Scroll/.test(String(parent.type)) || isInList(parent))

/** Reports props that become undefined, although Android then keeps their last value as long as the view is mounted. */
function findStaleProps(view: View) {
  const { accessibilityLabel, accessibilityState } = view.props
  const current = { accessibilityLabel, disabled: accessibilityState?.disabled }
  for (const [name, previous] of Object.entries(keptProps.get(view) ?? {})) {
    if (previous && current[name as keyof typeof current] === undefined)
      reportProblem(`${name}={${previous}} becomes undefined, which Android ignores`)
  }
  keptProps.set(view, current)
}

export const renderedTrees = () => [screen.toJSON() ?? []].flat() as RenderedNode[]

/** Reports what a browser accepts, but Android doesn't. */
export function inspectViews() {
  for (const view of nativeViews()) {
    if (/GoogleMobileAds/.test(String(view.type)))
      reportProblem('An ad is rendered, but ads are off')
    for (const [name, value] of Object.entries(StyleSheet.flatten(view.props.style) ?? {})) {
      // Android throws at NaN, and its layout accepts no unit but "%".
      const isInvalid = Number.isNaN(value) || (lengths.test(name) && units.test(String(value)))
      if (isInvalid) reportProblem(`A ${String(view.type)} has the style ${name}: ${value}`)
    }
    inspectTouches(view)
    findUnfillableField(view)
    findFaintCaret(view)
    findFlashingVideo(view)
    findPaleButton(view)
    findLostScroll(view)
  }
  for (const page of screen.UNSAFE_root.findAllByType(KeyboardAvoidingPage))
    findWrongKeyboardPage(page)
  screen.UNSAFE_root.findAll(isLimitedField).forEach(findMissingLimit)
  for (const tree of renderedTrees()) {
    findLooseText(tree)
    findUnnamedControls(tree)
  }
}

/**
 * Reports a limited field that has no `maxLength`. If `onChange` rejects the letters instead, React Native replaces the
 * text, and the keyboard loses the word that it is composing. The keyboard for numbers composes none.
 */
function findMissingLimit({ props: { type, maximumCharacter, inputProps } }: View) {
  if (!inputProps.maxLength && type !== 'number')
    reportProblem(`A field for ${maximumCharacter} characters has no maxLength`)
}

/** Reports fields that Android's password managers ignore. They don't know `textContentType`, which is for iOS. */
function findUnfillableField({ props }: View) {
  const isLoginData = props.secureTextEntry || props.keyboardType === 'email-address'
  if (isLoginData && props.editable !== false && !props.autoComplete)
    reportProblem(`The field "${props.placeholder}" has no autoComplete`)
}

/** Reports fields whose caret can hardly be seen. Android gives it the `selectionColor` if there is no `cursorColor`. */
function findFaintCaret({ props }: View) {
  const color = processColor(props.cursorColor ?? props.selectionColor)
  if (typeof color === 'number' && color >>> 24 < 0xff)
    reportProblem(`The caret of the field "${props.placeholder}" is translucent`)
}

/**
 * Reports a video that flashes. A plain view contains its children on a phone only while it is `aria-hidden`. When that
 * changes, React Native moves them to another native parent, and a video is black until it has a new surface.
 */
function findFlashingVideo(video: View) {
  const movesContent = ({ type, props }: View) =>
    String(type) === 'View' && props['aria-hidden'] !== undefined && props.collapsable !== false
  if (/Video/.test(String(video.type)) && getAncestors(video).some(movesContent))
    reportProblem('A view around a video has aria-hidden, but no collapsable={false}')
}

/**
 * Reports disabled buttons whose text can hardly be read. With `opacity` Android fades the text and the background one by
 * one, so that the background shines through the text.
 */
function findPaleButton(button: View) {
  const { opacity = 1, backgroundColor } = StyleSheet.flatten(button.props.style) ?? {}
  if (!button.props.accessibilityState?.disabled || opacity === 1) return
  const [text] = button.findAll(({ type }: View) => String(type) === 'Text')
  if (text && processColor(backgroundColor))
    reportProblem(`The disabled button "${text.props.children}" needs the fadedStyle`)
}

/**
 * Reports lists that may never know where they have stopped. With a `scrollEventThrottle` above 16 Android also drops the
 * last event of a scroll, so a list that is at its end may not call `onEndReached`. A browser always sends the last one.
 */
function findLostScroll({ props: { scrollEventThrottle } }: View) {
  if (scrollEventThrottle > 16)
    reportProblem(`The scrollEventThrottle ${scrollEventThrottle} drops the last scroll event`)
}

const isLimitedField = ({ props }: View) => Boolean(props.maximumCharacter && props.inputProps)

const lengths = /width|height|margin|padding|radius|gap|^(top|left|right|bottom|fontSize)$/i
const units = /\d(px|r?em|vh|vw)$|calc\(/

export const isText = ({ type }: RenderedNode) => /Text/.test(type)

export interface RenderedNode {
  type: string
  props: {
    style?: StyleProp<TextStyle>
    allowFontScaling?: boolean
    contentContainerStyle?: StyleProp<TextStyle>
    horizontal?: boolean
    accessible?: boolean
    accessibilityLabel?: string
    accessibilityElementsHidden?: boolean
    accessibilityRole?: string
    hitSlop?: number | object
    onClick?: unknown
    numberOfLines?: number
    onLayout?: (event: object) => void
    onScroll?: unknown
    pagingEnabled?: boolean
    /** The options of a picker, and the index of the chosen one. */
    items?: { label: string }[]
    selected?: number
  }
  children: (RenderedNode | string)[] | null
}

function findLooseText(rendered: RenderedNode) {
  if (isText(rendered)) return
  for (const child of rendered.children ?? []) {
    if (typeof child !== 'string') findLooseText(child)
    else if (child) reportProblem(`"${child}" is rendered outside of a Text`)
  }
}

/** Reports controls without text and without a label. A screen reader would only say "button". */
function findUnnamedControls(rendered: RenderedNode) {
  const { accessible, accessibilityElementsHidden, accessibilityRole, onClick } = rendered.props
  if (accessibilityElementsHidden) return
  if (accessible && onClick && !hasName(rendered)) {
    const [picture] = JSON.stringify(rendered).match(/[^/"]+\.(webp|png|jpg|svg)/) ?? []
    reportProblem(`A ${accessibilityRole} has no name. Its picture is ${picture}`)
  }
  for (const child of rendered.children ?? [])
    if (typeof child !== 'string') findUnnamedControls(child)
}

const hasName = (rendered: RenderedNode | string): boolean =>
  typeof rendered === 'string'
    ? rendered.trim() !== ''
    : Boolean(rendered.props.accessibilityLabel) || (rendered.children ?? []).some(hasName)

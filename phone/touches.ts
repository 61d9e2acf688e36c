import type { screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { NativeViewGestureHandler } from 'react-native-gesture-handler'
import { reportProblem } from './problems'

export type View = typeof screen.root

/** Reports a view that gets the touches of a finger or of the screen reader in a browser, but not on a phone. */
export function inspectTouches(view: View) {
  findUnshieldedButton(view)
  findUnreadableLink(view)
  findLostTaps(view)
  findUntouchableField(view)
  findStolenSwipes(view)
}

/**
 * A card gets the touches on a disabled button in it, and opens. This also reports buttons that are only disabled for a
 * moment.
 */
function findUnshieldedButton({ props, parent }: View) {
  if (props.accessibilityRole !== 'button' || neverWaits.test(props.accessibilityLabel)) return
  const outer = getAncestors({ parent }).find(takesTouches)
  if (outer?.props.accessible && canBeDisabled(parent))
    reportProblem(`The button "${props.accessibilityLabel}" in a card needs a TouchShield`)
}

/** A button that is only disabled if it has no purpose, so that a touch opens the card. */
const neverWaits = /^gallery-image$/

const canBeDisabled = (view: View['parent']): boolean =>
  view !== null &&
  typeof view.type !== 'string' &&
  (view.props.disabled !== undefined || canBeDisabled(view.parent))

const takesTouches = ({ type, props }: View) =>
  typeof type === 'string' && props.onStartShouldSetResponder?.({}) === true

/** In a text, the screen reader only finds links, and clicks the innermost `Text`. */
function findUnreadableLink(link: View) {
  if (!isText(link) || !link.props.onPress || !getAncestors(link).some(isText)) return
  const hasInnerText = link.findAll(isText).length > 1
  if (link.props.accessibilityRole !== 'link' || (hasInnerText && !link.props.onClickCapture))
    reportProblem(`A screen reader can't open the link "${getWords(link)}" in a text`)
}

/** If the field has the focus, the first tap in a list around it only closes the keyboard, even in a dialog. */
function findLostTaps(field: View) {
  const lists = isField(field) ? getAncestors(field).filter(isList) : []
  if (lists.some(({ props }) => !/handled|always/.test(props.keyboardShouldPersistTaps)))
    reportProblem('A list around a text field needs keyboardShouldPersistTaps')
}

/** When a focused view unmounts, Android moves the focus to the first text field, even if nobody can touch it. */
function findUntouchableField(field: View) {
  if (!isField(field) || field.props.editable === false) return
  const isUntouchable = ({ props }: View) =>
    (props.pointerEvents ?? StyleSheet.flatten(props.style)?.pointerEvents) === 'none'
  if (getAncestors(field).some(isUntouchable))
    reportProblem(`The field "${field.props.placeholder}" takes no touches, but is editable`)
}

/**
 * A `KeyboardAvoidingPage` measures its position when it is laid out. In a sheet that is still sliding in, this isn't its
 * final position, and the text field would later be moved too far up.
 */
export function findWrongKeyboardPage(page: View) {
  if (page.props.enabled !== false && getAncestors(page).some(movesVertically))
    reportProblem('A KeyboardAvoidingPage must be around the view that slides in, not inside')
}

const movesVertically = ({ props }: View) =>
  JSON.stringify(StyleSheet.flatten(props.style)?.transform ?? '').includes('translateY')

/** A quick swipe in a horizontal list opens the next tab instead. */
function findStolenSwipes(list: View) {
  if (!isList(list) || !list.props.horizontal) return
  const ancestors = getAncestors(list)
  if (ancestors.some(isPager) && !ancestors.some(({ type }) => type === NativeViewGestureHandler))
    reportProblem('A horizontal list in a tab must come from react-native-gesture-handler')
}

export const getAncestors = ({ parent }: Pick<View, 'parent'>): View[] =>
  parent ? [parent, ...getAncestors(parent)] : []

const getWords = ({ children }: View): string =>
  children.map(child => (typeof child === 'string' ? child : getWords(child))).join('')

const isNative = (name: RegExp) => (view: View) =>
  typeof view.type === 'string' && name.test(view.type)
const isText = isNative(/^Text$/)
const isField = isNative(/TextInput/)
const isList = isNative(/Scroll/)
const isPager = isNative(/Pager/)

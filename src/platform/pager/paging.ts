import type { ViewStyle } from 'react-native'

/** On a phone `pagingEnabled` is enough. */
export const verticalPagerProps = {}
export const pageStyle: ViewStyle = {}

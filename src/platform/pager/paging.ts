import type { ViewStyle } from 'react-native'

/** On a phone `pagingEnabled` is enough. */
export const uprightProps = {}
export const pageStyle: ViewStyle = {}

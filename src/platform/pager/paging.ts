import type { ViewStyle } from 'react-native'

/** The phone's scroll view pages by itself. */
export const uprightProps = {}
export const pageStyle: ViewStyle = {}

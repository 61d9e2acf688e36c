import type { ViewStyle } from 'react-native'

/** Both are empty, because on a phone `pagingEnabled` is enough. Only browsers need the values in `paging.web.ts`. */
export const verticalPagerProps = {}
export const pageStyle: ViewStyle = {}

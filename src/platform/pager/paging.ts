import type { ViewStyle } from 'react-native'

/**
 * Both are empty, because on a phone `pagingEnabled` already makes the pager stop at each page. Browsers need the
 * values in `paging.web.ts`.
 */
export const verticalPagerProps = {}
export const pageStyle: ViewStyle = {}

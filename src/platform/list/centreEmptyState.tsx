import { isValidElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface GrowingFooter {
  /** The footer takes the space that the rows leave. For an error or an empty state below other rows. */
  hasGrowingFooter?: boolean
}

interface Props extends GrowingFooter {
  data?: ArrayLike<unknown> | null
  isLoading?: boolean
  horizontal?: boolean | null
  ListEmptyComponent?: unknown
  contentContainerStyle?: StyleProp<ViewStyle>
}

/**
 * The props with which a vertical list shows its `ListEmptyComponent` in the middle of the space between header and
 * footer. While the list is loading, that component has skeletons, which start at the top.
 */
export function centreEmptyState({ hasGrowingFooter, ListEmptyComponent: empty, ...list }: Props) {
  const isEmpty = isValidElement(empty) && !list.data?.length && !list.isLoading && !list.horizontal
  if (!hasGrowingFooter && !isEmpty) return undefined
  return {
    // Not for every list: a FlatList calls `onEndReached` again only after its content has grown, and with this style
    // the content of a short list is always as high as the list.
    contentContainerStyle: [styles.growing, list.contentContainerStyle],
    ...(hasGrowingFooter && { ListFooterComponentStyle: styles.growing }),
    ...(isEmpty && { ListEmptyComponent: <Centred>{empty}</Centred> }),
  }
}

/** Takes the space that its siblings leave, with its content in the middle. */
export const Centred = ({ children }: { children: ReactNode }) => (
  <View style={[styles.growing, styles.centred]}>{children}</View>
)

const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  centred: { justifyContent: 'center' },
})

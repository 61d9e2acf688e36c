import { View, type ViewProps } from '@/uikit/core/primitives/View'

interface Props extends ViewProps {
  /** Read by the list: rows of one type recycle each other. */
  flashListItemType?: string
  /** Given by the list to every row. */
  index?: number
}

/** Holds what stands in one row of a feed list. */
export const FeedBox = ({ flashListItemType: _type, index: _index, ...view }: Props) => (
  <View {...view} />
)

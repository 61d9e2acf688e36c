import type { ReactNode } from 'react'
import { View, type ViewProps } from '@/uikit'
import type { InjectedElement } from '../mergeFeedRows'

interface Props extends ViewProps {
  /** Read by `FeedList`, which reuses a row only for a row of the same type. */
  flashListItemType?: string
  /** The row's index, which `FeedList` passes to every row. It isn't a prop of `View`. */
  index?: number
}

/** A row of a feed list. */
export const FeedBox = ({ flashListItemType: _type, index: _index, ...view }: Props) => (
  <View {...view} />
)

/**
 * A compartment at its position in the list. Without `content` the row is empty, but the rows below don't move up.
 */
export const row = (position: number, type: string, content?: ReactNode): InjectedElement => [
  position,
  <FeedBox key={type} flashListItemType={type}>
    {content}
  </FeedBox>,
]

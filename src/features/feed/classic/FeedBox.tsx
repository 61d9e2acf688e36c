import type { ReactNode } from 'react'
import { View, type ViewProps } from '@/uikit'
import type { InjectedElement } from '../mergeFeedRows'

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

/** A compartment in its row. Without content it only keeps the row. */
export const row = (position: number, type: string, content?: ReactNode): InjectedElement => [
  position,
  <FeedBox key={type} flashListItemType={type}>
    {content}
  </FeedBox>,
]

import { LoadMoreView, View } from '@/uikit2'
import type { LoadMoreItem } from '../composers/feedItems'

const types = { loading: 'LOADER', more: 'NEXT', finished: 'END' } as const

interface Props {
  state: LoadMoreItem['value']
  /** Asks for the next page, where the reader does so by a button. */
  onClick?: () => void
}

/** The last row of a feed: whether more is on its way, can be had, or has all been shown. */
export const FeedEnd = ({ state, onClick }: Props) => (
  <View paddingY={20}>
    <LoadMoreView type={types[state]} onClick={onClick} />
  </View>
)

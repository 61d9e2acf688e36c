import { use } from 'react'
import { LoadMoreView, View } from '@/uikit2'
import type { LoadMoreItem } from '../composers/feedItems'
import { FeedContext } from './FeedContext'

const types = { loading: 'LOADER', more: 'NEXT', finished: 'END' } as const

interface Props {
  state: LoadMoreItem['value']
  /** The text of the button. */
  label?: string
}

/** The last row of a feed: a spinner, a button for the next page, or the end. */
export function FeedEnd({ state, label }: Props) {
  const { fetchMore } = use(FeedContext)
  return (
    <View paddingY={20} paddingX={state === 'more' ? 20 : 0}>
      <LoadMoreView type={types[state]} onClick={fetchMore}>
        {state === 'more' ? label : undefined}
      </LoadMoreView>
    </View>
  )
}

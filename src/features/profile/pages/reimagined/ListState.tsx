import { use } from 'react'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { ServerDown } from '@/shell/ServerDown'
import { ArtworkStateView, View } from '@/uikit2'
import type { ListStateItem } from './composeProfileSections'

/** The last row of a profile's list. It shows that the list is empty, has failed, is loading more or has ended. */
export function ListState({ item }: { item: ListStateItem }) {
  const { refetch } = use(FeedContext)
  if (item.type === 'loadmore') return <FeedEnd state={item.value} />
  return (
    <View paddingY={16} paddingX={20}>
      {item.value ? <ArtworkStateView {...item.value} /> : <ServerDown onRetry={refetch} />}
    </View>
  )
}

import { use } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import type { SectionItem } from '@/shell/SectionItem'
import { ServerDown } from '@/shell/ServerDown'
import { ArtworkStateView, View } from '@/uikit2'
import type { ListStateItem } from './composeProfileSections'

/** The space below the rows of a profile's list. Below an error or an empty state it would move them off the middle. */
export function useBottomSpace(rows: SectionItem[]) {
  const { bottom } = useSafeAreaInsets()
  const end = rows.at(-1)?.type
  return end && end !== 'empty-section-item' && end !== 'failed-section-item' ? 80 : bottom
}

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

import type { UserContentSectionItem } from '@/features/home/reimagined/composers/composeUserContentSections'
import { useComposeUserContentSectionData } from '@/features/home/reimagined/composers/useComposeUserContentSectionData'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedCard } from '@/features/home/reimagined/list/FeedCard'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedHeading } from '@/features/home/reimagined/list/FeedHeading'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { Separator, Text, View } from '@/uikit2'

export default function UserContentPage() {
  const { sectionData, ...feed } = useComposeUserContentSectionData()
  return (
    <FeedListView
      {...feed}
      data={sectionData}
      Row={UserContentRow}
      Separator={UserContentSeparator}
      hasSearch={false}
      ListHeaderComponent={<Introduction />}
      empty={<NoContent />}
    />
  )
}

const NoContent = () => (
  <EmptyFeed
    title="Oops! Belum ada konten dari user lorvanta"
    description="Tenang, konten user lorvanta akan segera hadir. Muat ulang untuk bisa jelajahi konten user lorvanta."
  />
)

const Introduction = () => (
  <View padding={20} flexAlignItems="center">
    <Text family="serif" textAlign="center">
      Kumpulan opini dan cerita dari user lorvanta
    </Text>
  </View>
)

const UserContentSeparator = ({
  leadingItem,
  trailingItem,
}: FeedNeighbours<UserContentSectionItem>) =>
  leadingItem.type === 'heading' || trailingItem.type === 'loadmore' ? null : (
    <Separator size="small" />
  )

const cardOptions = { forceUgcShowMedia: true }

function UserContentRow({ item, index }: FeedRowProps<UserContentSectionItem>) {
  switch (item.type) {
    case 'heading':
      return <FeedHeading>{item.value}</FeedHeading>
    case 'invariant':
      return <NoContent />
    case 'loadmore':
      return <FeedEnd state={item.value} />
    default:
      return <FeedCard item={item} index={index} options={cardOptions} />
  }
}

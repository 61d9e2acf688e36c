import type { ChannelSectionItem } from '@/features/home/reimagined/composers/composeChannelSections'
import { useComposeDetailChannelSectionData } from '@/features/home/reimagined/composers/useComposeDetailChannelSectionData'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedCard } from '@/features/home/reimagined/list/FeedCard'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedHeading } from '@/features/home/reimagined/list/FeedHeading'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { FeedSection } from '@/features/home/reimagined/list/FeedSection'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Track } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Placeholder, Separator } from '@/uikit2'

export default function ChannelDetailPage() {
  const { slug } = useRouteParams<'DetailChannel'>()
  return (
    <Track part={{ page: PageTypes.HOME }} dispatchOnMount>
      <ChannelList key={slug} slug={slug} />
    </Track>
  )
}

function ChannelList({ slug }: { slug: string }) {
  const { sectionData, error, ...feed } = useComposeDetailChannelSectionData({ slug })
  if (sectionData.length === 0) {
    return (
      <BelowHeader>
        <RecordFallback loading={false} error={error} onRetry={feed.refetch} />
      </BelowHeader>
    )
  }
  return <FeedListView {...feed} data={sectionData} Row={ChannelRow} Separator={ChannelSeparator} />
}

const ChannelSeparator = ({ leadingItem }: FeedNeighbours<ChannelSectionItem>) =>
  leadingItem.type === 'heading' ? null : <Separator size="small" />

function ChannelRow({ item, index }: FeedRowProps<ChannelSectionItem>) {
  if (item.value === PLACEHOLDER) return <Placeholder width="100%" ratio={[5, 7]} />
  switch (item.type) {
    case 'heading':
      return <FeedHeading>{item.value}</FeedHeading>
    case 'invariant':
      return (
        <EmptyFeed
          title="Oops! Belum ada konten pada channel ini"
          description="Tenang, konten pada channel ini akan segera hadir. Muat ulang untuk bisa jelajahi konten channel ini."
        />
      )
    case 'loadmore':
      return <FeedEnd state={item.value} />
    case 'story':
    case 'quick-story':
    case 'video':
      return <FeedCard item={item} index={index} />
    default:
      return <FeedSection item={item} index={index} />
  }
}

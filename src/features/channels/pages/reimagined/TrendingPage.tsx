import { type NavigationProp, useNavigation } from '@react-navigation/native'
import type { Channel } from '@/core/data/types'
import { ChannelSelectorView } from '@/features/home/pages/reimagined/ChannelSelectorView'
import type { TrendingSectionItem } from '@/features/home/reimagined/composers/composeTrendingSections'
import { useComposeTrendingSectionData } from '@/features/home/reimagined/composers/useComposeTrendingSectionData'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedCard } from '@/features/home/reimagined/list/FeedCard'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { useRouteParams } from '@/navigation/routes'
import { Separator } from '@/uikit2'

type Params = { slug?: string } | undefined

export default function TrendingPage() {
  const channelSlug = useRouteParams<'Trending'>().slug
  const { sectionData, ...feed } = useComposeTrendingSectionData({ channelSlug })
  return (
    <FeedListView {...feed} data={sectionData} Row={TrendingRow} Separator={TrendingSeparator} />
  )
}

const TrendingSeparator = ({ leadingItem, trailingItem }: FeedNeighbours<TrendingSectionItem>) =>
  leadingItem.type === 'channel-selector' || trailingItem.type === 'loadmore' ? null : (
    <Separator size="small" />
  )

function TrendingRow({ item, index }: FeedRowProps<TrendingSectionItem>) {
  switch (item.type) {
    case 'channel-selector':
      return <ChannelChoice channels={item.value} />
    case 'invariant':
      return (
        <EmptyFeed
          type={item.value}
          title={
            item.value === 'error-page'
              ? 'Oops! Terjadi kesalahan'
              : 'Oops! Belum ada konten trending'
          }
          description="Tenang, konten trending akan segera hadir. Muat ulang untuk bisa jelajahi konten trending."
        />
      )
    case 'loadmore':
      return <FeedEnd state={item.value} />
    default:
      return <FeedCard item={item} index={index} />
  }
}

/** The channels to select from. The selected one is a parameter of the route. */
function ChannelChoice({ channels }: { channels: Channel[] }) {
  const { setParams } = useNavigation<NavigationProp<{ Trending: Params }>>()
  return (
    <ChannelSelectorView
      channels={channels}
      defaultSelectedChannelSlug={useRouteParams<'Trending'>().slug}
      onChannelSelected={channel => setParams({ slug: channel?.slug })}
    />
  )
}

import { useEffect, useEffectEvent } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { Track } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Separator } from '@/uikit2'
import type { LatestSectionItem } from '../composers/composeLatestSections'
import { useComposeLatestSectionData } from '../composers/useComposeLatestSectionData'
import { EmptyFeed } from '../list/EmptyFeed'
import { FeedCard } from '../list/FeedCard'
import { FeedEnd } from '../list/FeedEnd'
import { FeedListView, type FeedNeighbours } from '../list/FeedListView'
import type { FeedRowProps } from '../list/FeedRow'

export default function LatestPage() {
  return (
    <Track part={{ page: PageTypes.NEWEST }} dispatchOnMount>
      <LatestList />
    </Track>
  )
}

function LatestList() {
  const { error, ...feed } = useComposeLatestSectionData()
  const { triggerAlert } = useAlert()
  const reportError = useEffectEvent(() =>
    triggerAlert({
      variant: 'danger',
      message: 'Oopps..., terjadi kesalahan pada sistem kami',
      position: 'sticky',
    }),
  )
  useEffect(() => {
    if (error) reportError()
  }, [error])

  return (
    <FeedListView
      {...feed}
      hasFailed={Boolean(error)}
      Row={LatestRow}
      Separator={LatestSeparator}
      empty={<EmptyFeed />}
    />
  )
}

const LatestSeparator = ({ trailingItem }: FeedNeighbours<LatestSectionItem>) =>
  trailingItem.type === 'loadmore' ? null : <Separator size="small" />

const LatestRow = ({ item, index }: FeedRowProps<LatestSectionItem>) =>
  item.type === 'loadmore' ? <FeedEnd state={item.value} /> : <FeedCard item={item} index={index} />

import { PLACEHOLDER } from '@/shell/SectionItem'
import { Track } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Placeholder, Separator } from '@/uikit2'
import type { ForYouSectionItem } from '../../reimagined/composers/composeForYouSections'
import { useComposeForYouSectionData } from '../../reimagined/composers/useComposeForYouSectionData'
import { EmptyFeed } from '../../reimagined/list/EmptyFeed'
import { FeedCard } from '../../reimagined/list/FeedCard'
import { FeedEnd } from '../../reimagined/list/FeedEnd'
import { FeedListView, type FeedNeighbours } from '../../reimagined/list/FeedListView'
import type { FeedRowProps } from '../../reimagined/list/FeedRow'
import { FeedSection } from '../../reimagined/list/FeedSection'

export default function ForYouPage() {
  return (
    <Track part={{ page: PageTypes.FOR_YOU }} dispatchOnMount>
      <ForYouList />
    </Track>
  )
}

function ForYouList() {
  const { sectionData, ...feed } = useComposeForYouSectionData()
  return (
    <FeedListView
      {...feed}
      data={sectionData}
      Row={ForYouRow}
      Separator={ForYouSeparator}
      empty={<EmptyFeed />}
    />
  )
}

const ForYouSeparator = ({ trailingItem }: FeedNeighbours<ForYouSectionItem>) =>
  trailingItem.type === 'loadmore' ? null : <Separator size="small" />

function ForYouRow({ item, index }: FeedRowProps<ForYouSectionItem>) {
  if (item.value === PLACEHOLDER) return <Placeholder width="100%" ratio={[16, 9]} />
  switch (item.type) {
    case 'story':
    case 'quick-story':
    case 'video':
      return <FeedCard item={item} index={index} />
    case 'invariant':
      return <EmptyFeed />
    case 'loadmore':
      return <FeedEnd state={item.value} />
    default:
      return <FeedSection item={item} index={index} />
  }
}

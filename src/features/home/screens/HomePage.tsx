import { Track } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Placeholder, Separator, Text, View } from '@/uikit2'
import type { HomeSectionItem } from '../composers/composeHomeSections'
import { PLACEHOLDER } from '../composers/SectionItem'
import { useComposeHomeSectionData } from '../composers/useComposeHomeSectionData'
import { FeedListView, type FeedNeighbours, type FeedRowProps } from '../list/FeedListView'

export default function HomePage() {
  return (
    <Track part={{ page: PageTypes.HOME }} dispatchOnMount>
      <HomeList />
    </Track>
  )
}

function HomeList() {
  const sections = useComposeHomeSectionData()
  return <FeedListView {...sections} Row={HomeRow} Separator={HomeSeparator} />
}

/** The breaking news is one block from its header to its footer. */
const HomeSeparator = ({ leadingItem: { type } }: FeedNeighbours<HomeSectionItem>) =>
  type === 'running-news-compartment-header' || type === 'running-news-content' ? null : (
    <Separator size="small" />
  )

function HomeRow({ item }: FeedRowProps<HomeSectionItem>) {
  if (item.value === PLACEHOLDER) return <Placeholder width="100%" ratio={[5, 7]} />
  return (
    <View padding={20} height={300}>
      <Text size="large">{item.type}</Text>
      <Text numberOfLines={4}>{JSON.stringify(item.value).slice(0, 200)}</Text>
    </View>
  )
}

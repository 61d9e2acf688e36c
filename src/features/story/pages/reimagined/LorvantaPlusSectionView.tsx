import type { ComponentProps } from 'react'
import type { Collection, QuickStory } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { CommonCompartmentFooter } from '@/features/home/reimagined/sections/CommonCompartmentFooter'
import { LrvplusHeroCardView } from '@/features/home/reimagined/sections/LrvplusHeroCardView'
import { StoriesCarouselView } from '@/features/home/reimagined/sections/StoriesCarouselView'
import type { SectionTrackingData } from '@/features/home/reimagined/trackingData'
import { useWindowSize } from '@/platform/window'
import { InvariantView } from '@/shell/InvariantView'
import { Heading, Placeholder, View } from '@/uikit2'
import { useFindPrevNextCollectionContentFeed } from './useFindPrevNextCollectionContentFeed'

interface Props extends Pick<ComponentProps<typeof LrvplusHeroCardView>, 'config' | 'index'> {
  collection: Collection
  /** Shown between the stories before and after it in the collection. */
  currentlyReadStory?: LoadedStory | QuickStory
  headerTitle?: string
  trackingData: SectionTrackingData
}

/** A premium collection, below one of its stories. */
export function LorvantaPlusSectionView({
  collection,
  currentlyReadStory: story,
  headerTitle = 'Lihat konten pada koleksi ini',
  trackingData,
  ...card
}: Props) {
  const { data, loading } = useFindPrevNextCollectionContentFeed({
    collectionId: collection.id,
    story,
  })
  const stories = [data?.prevContentFeed, story, data?.nextContentFeed].flatMap(
    entry => entry ?? [],
  )
  return (
    <View width="100%" flexDirection="column">
      <LrvplusHeroCardView collection={collection} trackingData={trackingData} {...card} />
      <View padding={20}>
        <Heading size="medium">{headerTitle}</Heading>
      </View>
      <StoriesCarouselView
        stories={stories}
        trackingData={trackingData}
        currentReadStoryId={story?.id}
        ListEmptyComponent={<NoStories loading={loading} />}
      />
      <CommonCompartmentFooter
        type="lorvantaplus"
        slug={collection.slug}
        title={collection.title ?? ''}
      />
    </View>
  )
}

function NoStories({ loading }: { loading: boolean }) {
  const width = useWindowSize().width - 40
  return (
    <View marginY={20} width={width} flexAlignItems="center">
      {loading ? <Placeholder width={width} ratio={[5, 7]} /> : <InvariantView type="no-content" />}
    </View>
  )
}

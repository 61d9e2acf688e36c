import { StoryCardView } from '@/features/home/reimagined/cards/StoryCardView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { TopicsCarouselCompartment } from '@/features/home/reimagined/sections/TopicsCarouselCompartment'
import { ProfileFollowCardView } from '@/features/profile/reimagined/ProfileFollowCardView'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Heading, LoadMoreView, Placeholder, View } from '@/uikit2'
import type { SearchResultItem } from './composeSearchResultData'
import { LorvantaPlusCompartment } from './LorvantaPlusCompartment'
import { VideoStoriesCompartment } from './VideoStoriesCompartment'

const ends = { loading: 'LOADER', more: 'NEXT', finished: 'END' } as const

export function SearchResultRow({ item, index }: FeedRowProps<SearchResultItem>) {
  const { cardPosition = 1, objectPosition = index + 1 } = item.position ?? {}
  switch (item.type) {
    case 'heading':
      return (
        <View paddingX={20} marginTop={20} marginBottom={16}>
          <Heading size="large">{item.value}</Heading>
        </View>
      )
    case 'story':
      if (item.value === PLACEHOLDER) return <Placeholder ratio={[16, 9]} />
      return (
        <StoryCardView
          index={index}
          story={item.value}
          trackingData={{
            context: { card_position: cardPosition, object_position: objectPosition },
          }}
        />
      )
    case 'topics-compartment':
      return (
        <TopicsCarouselCompartment headerTitle="Simak topik yang ditemukan" topics={item.value} />
      )
    case 'videos-compartment':
      return (
        <VideoStoriesCompartment
          headerTitle="Tonton video yang ditemukan"
          videos={item.value}
          cardPosition={cardPosition}
        />
      )
    case 'collections-comparment':
      return (
        <LorvantaPlusCompartment
          headerTitle="Lihat lorvantaPLUS yang ditemukan"
          collections={item.value}
        />
      )
    case 'publisher':
    case 'user':
      // The key remounts the card when its row is recycled. Otherwise a follow that waits for a login would be sent for
      // another profile.
      return <ProfileFollowCardView key={item.value.id} data={item.value} size="medium" />
    case 'loadmore':
      return (
        <View padding={20}>
          <LoadMoreView type={ends[item.value.type]} onClick={item.value.onClick}>
            {item.value.title}
          </LoadMoreView>
        </View>
      )
  }
}

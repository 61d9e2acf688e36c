import { useNavigation } from '@react-navigation/native'
import type { Collection } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { DefaultNewsCardPlaceholder } from '@/features/feed/DefaultNewsCardPlaceholder'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { useFindPrevNextContentFeedByCollectionSlug } from '@/features/running-news/useFindPrevNextContentFeedByCollectionSlug'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { CardNames, CardTypes } from '@/tracking/constants'
import { View } from '@/uikit'

interface Props {
  story: LoadedStory
  collection: Collection
  /**
   * The number of this section below the story, from 1. `ScrollTracking` sends the cards' impressions when the list
   * reports that the section with this number is visible.
   */
  index: number
}

/** The stories before and after a premium story in its collection. */
export function PrevNextStories({ story, collection, index }: Props) {
  const navigation = useNavigation()
  const neighbours = useFindPrevNextContentFeedByCollectionSlug({
    collectionSlug: collection.slug,
    story,
  })
  const { nextContentFeed, prevContentFeed } = neighbours.data ?? {}
  const cards = [
    { content: nextContentFeed, label: 'NEXT CONTENT', storyLabel: 'next_content' },
    { content: story, label: 'CURRENTLY READ', storyLabel: 'currently_read_content' },
    { content: prevContentFeed, label: 'PREV CONTENT', storyLabel: 'prev_content' },
  ].flatMap(({ content, ...labels }) =>
    content?.__typename === 'Story' ? [{ content, ...labels }] : [],
  )
  return (
    <View backgroundColorScheme="secondary" marginBottom={10}>
      {neighbours.loading
        ? [1, 2, 3].map(key => <DefaultNewsCardPlaceholder key={key} />)
        : cards.map(({ content, label, storyLabel }, objectIndex) => (
            <NewsCardView
              key={content.id}
              story={content}
              index={index}
              variant="REGULAR"
              highlighted={content.id === story.id}
              label={new Set([label])}
              showSeparator
              qaTag={`news-card-${objectIndex}`}
              trackingData={{
                articleId: story.id,
                cardIndex: 2,
                cardName: CardNames.LORVANTA_PLUS_STORY,
                cardType: CardTypes.STORY_LIST,
                storyLabel,
                objectIndex,
                objectGroupCount: cards.length,
              }}
            />
          ))}
      <LoadMoreButton
        hasMore
        onClick={() => navigation.navigate('DetailCollection', { slug: collection.slug })}
      />
    </View>
  )
}

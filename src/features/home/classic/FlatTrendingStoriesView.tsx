import type { ApolloClient } from '@apollo/client'
import { type ReactNode, useState } from 'react'
import { mergingHook } from '@/core/data/queryHooks'
import { withApolloClient } from '@/features/feed/classic/withApolloClient'
import { withNavigation } from '@/features/feed/classic/withNavigation'
import { getCurrentUserLikeObjects } from '@/features/feed/getCurrentUserLikeObjects'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { NewsCardView, type NewsCardViewProps } from '@/features/feed/NewsCardView'
import type { StackNavigation } from '@/navigation/routes'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { t } from '@/shell/texts'
import { useStableCallback } from '@/shell/useStableCallback'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import type { Tracking } from '@/tracking/layer'
import { View } from '@/uikit'
import FindTrendingStoriesQuery from '../operations/FindTrendingStoriesQuery'

interface Props {
  client: ApolloClient
  navigation: StackNavigation
  userAliasID?: string
  shouldSingleFetch?: boolean
  highlighted?: boolean
  cardPositionIndex?: number
  /** Sends the event for a press on the button of `LastCard`. */
  tracking?: Tracking
  /** Called with the cards, which the parent renders as rows of its list. */
  children: (cards: FeedElement[]) => ReactNode
}

const SIZE = 5

const useTrendingStories = mergingHook(FindTrendingStoriesQuery)

/** The cards of the first trending stories. */
export const FlatTrendingStoriesView = withApolloClient(
  withNavigation(function FlatTrendingStoriesView({
    client,
    navigation,
    userAliasID,
    shouldSingleFetch,
    highlighted,
    cardPositionIndex,
    tracking,
    children,
  }: Props) {
    // One history for all cards. A recycled card forgets which impression events it has sent, so without this a story
    // that scrolls back into view would send its event again.
    const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
    const { data, loading } = useTrendingStories({
      // The same variables as in `persistenceConfigs`, or the result isn't stored for the next start.
      variables: { size: SIZE, cursorType: 'PAGE', userAliasID },
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
      context: { singleFetch: Boolean(shouldSingleFetch) },
      onCompleted({ FindTrendingStories }) {
        const likeObjects = (FindTrendingStories?.edges ?? []).map(({ id }) => ({
          objectID: id,
          objectType: 'STORY' as const,
        }))
        getCurrentUserLikeObjects({ client, likeObjects })
      },
    })
    // A new function with each render would re-render the whole list of the home page.
    const openTrending = useStableCallback(() => {
      navigation.navigate('Trending', {})
      tracking?.trackEvent({ name: EventTypes.CLICK_LOAD_MORE, card: CardTypes.STORY_LIST })
    })
    if (loading) return children(placeholders)

    const cards = (data?.FindTrendingStories?.edges ?? []).map((story, objectIndex) => {
      const card: NewsCardViewProps = {
        flashListItemType: 'feed',
        showSeparator: true,
        highlighted,
        qaTag: `flat-trending-card-${objectIndex}`,
        story,
        variant: 'REGULAR',
        scrollTrackHistory,
        trackingData: { cardIndex: cardPositionIndex, cardName: CardNames.TRENDING, objectIndex },
      }
      const isLast = objectIndex === SIZE - 1
      return isLast ? (
        <LastCard key={story.id} {...card} onLoadMore={openTrending} />
      ) : (
        <NewsCardView key={story.id} {...card} />
      )
    })
    return children(cards)
  }),
)

/** The last card, with a button that opens the page of all trending stories. */
const LastCard = ({ onLoadMore, ...card }: NewsCardViewProps & { onLoadMore: () => void }) => (
  <View>
    <NewsCardView {...card} />
    <LoadMoreButton
      hasMore
      icon={{ name: 'arrow-right', color: 'blue', position: 'right' }}
      label={t('common:view-more', 'Lihat lebih banyak')}
      style={{ paddingVertical: 8 }}
      onClick={onLoadMore}
    />
  </View>
)

const placeholders = Array.from({ length: 6 }, (_, index) => (
  <NewsCardView key={String(index)} variant="REGULAR" showSeparator />
))

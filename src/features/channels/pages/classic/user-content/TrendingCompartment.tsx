import { useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { getUniqueEntries, upToPage, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import { NewsCardView } from '@/features/feed/NewsCardView'
import FindTrendingUGCFeedQuery from '@/features/home/operations/FindTrendingUGCFeedQuery'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, colors, Heading, ListCompartment, Text, useTheme, View } from '@/uikit'

const COLLAPSED_SIZE = 2

/**
 * The most read of the stories that readers have written, at first only two. The first press on the button shows the
 * other stories of the first page, and the second press fetches the second page.
 */
export function TrendingCompartment() {
  const { trackEvent } = useTracking()
  const { common } = useTheme()
  const [collapsed, setCollapsed] = useState(true)
  const feed = usePagedFeed(FindTrendingUGCFeedQuery, {
    variables: { size: 10, cursor: '1', cursorType: 'PAGE' },
    context: { persistedQuery: true },
    getPage: data => data.FindTrendingUGCFeed,
    getNextCursor: upToPage(2),
    onNextPage: () =>
      trackEvent({
        name: EventTypes.CLICK_LOAD_MORE,
        card: CardTypes.STORY_LIST,
        context: { card_position: 1, card_name: CardNames.POPULER },
      }),
  })
  const stories = getUniqueEntries(feed.entries)
  if (stories.length === 0 && !feed.loading) return null

  const hidesSome = collapsed && stories.length > COLLAPSED_SIZE
  const hasMore = hidesSome || feed.hasMore
  const showMore = () => {
    setCollapsed(false)
    if (!hidesSome) feed.fetchMore()
  }
  const footer = (
    <View flexAlignItems="center" paddingY={8}>
      {feed.loading ? (
        <ActivityIndicator size="small" color={colors[common.component.text]} />
      ) : (
        // When there are no more stories, the button is disabled and shows a text, which must be readable.
        <Button variant="text" disabled={!hasMore} style={{ filter: 'none' }} onClick={showMore}>
          <Text color={hasMore ? 'blue' : undefined} colorScheme="secondary" textAlign="center">
            {hasMore
              ? t('common:see-more', 'Lihat lainnya')
              : t('common:all-has-been-displayed', 'Sudah ditampilkan semua')}
          </Text>
        </Button>
      )}
    </View>
  )

  return (
    <View qaTag="ugc-trending-section">
      <ListCompartment
        disableScroll
        header={<Heading variant="red">Populer</Heading>}
        footer={stories.length > 0 && footer}
      >
        {stories.length === 0
          ? ['first', 'second'].map(key => <NewsCardView key={key} variant="REGULAR" />)
          : stories.slice(0, collapsed ? COLLAPSED_SIZE : undefined).map(({ entry, index }) => (
              <NewsCardView
                key={entry.id}
                qaTag="ugc-trending-story-item"
                variant="REGULAR"
                story={entry}
                triggerTrackScrollOnMount
                trackingData={{
                  cardIndex: 0,
                  objectIndex: index,
                  cardName: CardNames.POPULER,
                  cardType: CardTypes.STORY_LIST,
                }}
              />
            ))}
      </ListCompartment>
    </View>
  )
}

/*
 * Lists the audio catalogue with endless scrolling and pull to refresh. useAudioCatalogue supplies
 * the items, the state of the requests and the functions to load more. From these the page chooses
 * between placeholders, stories, an error and an empty notice. A failed next page leaves the
 * loaded stories in place and adds a button below them.
 */
import { Fragment } from 'react'
import { AudioStoryCardView } from '@/features/home/AudioStoryCardView'
import { InvariantView } from '@/shell/InvariantView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import { AudioStoryCard, AudioStoryCardFooter, LoadingDot, Separator, Text, View } from '@/uikit'
import { NoAudioView, NoticeButton } from './audio/NoAudioView'
import { useAudioCatalogue } from './audio/useAudioCatalogue'

/** All audio stories, newest first. */
export default function AudioStoryPage() {
  const { items, loading, refresh, ...list } = useAudioCatalogue()
  const reload = <NoticeButton label="Muat Ulang" onClick={refresh} />
  // Takes effect only when the list is empty and nothing is loading. A failure gets the error page
  // and an empty result the audio notice, both with the same reload button.
  const withoutStories = list.hasFailed ? (
    <View padding={24}>
      <InvariantView type="error-page">{reload}</InvariantView>
    </View>
  ) : (
    <NoAudioView advice="Muat ulang untuk bisa jelajahi konten audio.">{reload}</NoAudioView>
  )

  // The pull indicator is left out for the first load, which has placeholders, and for a next
  // page, which has the dots in the footer. The introduction is hidden when the error or the empty
  // notice is shown.
  return (
    <Track part={{ page: PageTypes.AUDIO }} dispatchOnMount>
      <FlashListViewObserver
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => <AudioStoryCardView audioItem={item} index={index} />}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={loading || items.length > 0 ? <Introduction /> : null}
        ListEmptyComponent={loading ? <Placeholders /> : withoutStories}
        ListFooterComponent={
          <View padding={12}>
            {loading && <LoadingDot type="INDICATOR" />}
            {list.hasNextPageFailed && <LoadMoreButton hasMore onClick={list.fetchMore} />}
          </View>
        }
        // Otherwise the list would stay at the old stories after a refresh, and the new ones would be above the visible
        // part.
        maintainVisibleContentPosition={{ disabled: true }}
        refreshing={loading && !list.isFetchingMore && items.length > 0}
        onRefresh={refresh}
        isLoading={loading}
        onEndReached={list.fetchMore}
        onEndReachedThreshold={0.9}
      />
    </Track>
  )
}

/**
 * Defined outside the page so that the component stays the same between renders. An inline
 * function would make React remount the separators.
 */
const Line = () => <Separator />

const Introduction = () => (
  <View paddingX={24} paddingTop={24} paddingBottom={8}>
    <Text size="small" colorScheme="secondary" textAlign="center">
      Kumpulan berita dan konten yang bisa kamu dengar setiap hari, kapan pun, dan di mana pun.
      Dirangkum oleh AI dan ditinjau oleh Tim Redaksi lorvanta.
    </Text>
  </View>
)

/**
 * Ten cards with nine lines: the index 0 gets none, so no line appears above the first card.
 */
const Placeholders = () =>
  [...Array(10).keys()].map(index => (
    <Fragment key={index}>
      {index > 0 && <Line />}
      <AudioStoryCardViewPlaceholder variant="regular" />
    </Fragment>
  ))

const filler = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit'
/**
 * A single set for all placeholders, so its reference doesn't change between renders.
 */
const asPlaceholder = new Set(['PLACEHOLDER'])

const AudioStoryCardViewPlaceholder = ({ variant }: { variant: 'regular' | 'big' }) => (
  <AudioStoryCard
    variant={variant}
    configs={asPlaceholder}
    media={{ title: filler, author: 'Lorem ipsum', duration: 0 }}
    description={filler}
    footer={<AudioStoryCardFooter configs={asPlaceholder} />}
  />
)

/*
 * Loads the home page in two stages and composes its rows. Snaps, breaking news and the promoted
 * topics come first; when they have stopped loading, `isTopLoaded` lifts the `skip` of the other
 * queries. The results then pass through a chain of flags, so that the lower sections appear from
 * top to bottom whatever the order of the responses. `refreshedAt` is the common reference time
 * for the age limits, and moving it is part of a refetch.
 */
import { NetworkStatus } from '@apollo/client'
import { subDays } from 'date-fns'
import { use, useEffect, useEffectEvent, useState } from 'react'
import { isNotFound } from '@/core/data/errors'
import { newestCursor } from '@/core/data/paging/newestCursor'
import { refetchSources } from '@/core/data/refetchSources'
import { CollectionCategory } from '@/core/data/schemaTypes'
import type { FindChannelsWithRecentContents } from '@/core/data/types'
import { useFindAllAudioStoriesQuery } from '@/features/media/operations/FindAllAudioStoriesQuery'
import { SnapContext } from '@/features/media/snaps/SnapContext'
import { useSearchAllCollectionsQuery } from '@/features/premium/operations/SearchAllCollectionsQuery'
import { usePinnedCollection } from '@/features/running-news/usePinnedCollection'
import { settings } from '@/settings'
import { useFocusedState } from '@/tracking/observers/useFocusedState'
import { useFindChannelsWithRecentContentsQuery } from '../../operations/FindChannelsWithRecentContentsQuery'
import { useFindContentFeedQuery } from '../../operations/FindContentFeedQuery'
import { useFindPromotedTopicsQuery } from '../../operations/FindPromotedTopicsQuery'
import { useFindTrendingUGCFeedQuery } from '../../operations/FindTrendingUGCFeedQuery'
import { type ChannelContents, composeHomeSections, homeSkeleton } from './composeHomeSections'
import { latestData } from './latestData'
import { useHomeRunningNews } from './useHomeRunningNews'

const notifyOnNetworkStatusChange = true
const specialTopicID = settings.PUBLIC_SPECIAL_COLLECTION_TOPIC_ID

/** The rows of the home page. The queries for the top rows are sent first, and all others once these have ended. */
export function useComposeHomeSectionData() {
  const [refreshedAt, setRefreshedAt] = useState(() => new Date())
  // Computed once and kept in state. A cursor that changed between renders would change the
  // variables of the audio query and send it again.
  const [newestAudio] = useState(newestCursor)
  const [isTopLoaded, setIsTopLoaded] = useState(false)

  const snaps = use(SnapContext)
  const runningNews = useHomeRunningNews()
  const homeTopics = useFindPromotedTopicsQuery({
    variables: { size: 10, page: 1, filter: { placement: { placementType: 'HOMEPAGE' } } },
    notifyOnNetworkStatusChange,
  })
  const isTopLoading = snaps.loading || runningNews.loading || homeTopics.loading
  // Setting the state during render makes React render again before it shows anything. The moment
  // when the top has ended and the other queries are still skipped, with `loading` false,
  // therefore never reaches the screen as an empty page.
  if (!isTopLoaded && !isTopLoading) setIsTopLoaded(true)

  // The latch never goes back to false, so a refetch of the top rows doesn't skip these queries
  // again.
  const optionsBelowTop = { notifyOnNetworkStatusChange, skip: !isTopLoaded }
  const video = useFindContentFeedQuery({
    variables: {
      size: 1,
      cursor: '1',
      cursorType: 'PAGE',
      filters: { storyTypes: ['VIDEO_STORY'] },
    },
    ...optionsBelowTop,
  })
  const audio = useFindAllAudioStoriesQuery({
    variables: { size: 1, cursor: newestAudio, cursorType: 'BEFORE' },
    ...optionsBelowTop,
  })
  const pinned = usePinnedCollection(CollectionCategory.LORVANTAPLUS, optionsBelowTop)
  const special = useSearchAllCollectionsQuery({
    variables: {
      query: '',
      size: 1,
      sortType: 'LAST_STORY_ADDED_AT_DESC',
      cursorType: 'PAGE',
      topicID: specialTopicID,
    },
    ...optionsBelowTop,
  })
  const trending = useFindTrendingUGCFeedQuery({
    variables: { size: 10, cursor: '1', cursorType: 'PAGE' },
    context: { persistedQuery: true },
    ...optionsBelowTop,
  })
  // Asks for topics without a home page placement that have content from the last day. The limit
  // comes from `refreshedAt` and not from the current time, because a new timestamp on each render
  // would mean new variables and an endless series of requests.
  const otherTopics = useFindPromotedTopicsQuery({
    variables: {
      size: 3,
      page: 1,
      filter: {
        excludedPlacements: [{ placementType: 'HOMEPAGE' }],
        lastContentPublishedAfter: subDays(refreshedAt, 1).toISOString(),
      },
    },
    ...optionsBelowTop,
  })
  const channels = useFindChannelsWithRecentContentsQuery({
    variables: {
      cursorOption: { cursor: '1', cursorType: 'PAGE', size: 3 },
      contentCursorOption: { cursor: '1', cursorType: 'PAGE', size: 4 },
    },
    ...optionsBelowTop,
  })
  const queriesBelowTop = [video, audio, pinned, special, trending, otherTopics, channels]
  const loading = isTopLoading || queriesBelowTop.some(source => source.loading)

  const isFocused = useFocusedState()
  // The effect event reads the latest `snaps` without being a dependency. The effect thus runs on
  // mount and when the focus changes, not whenever the snaps change.
  const refreshSeenSnaps = useEffectEvent(() => snaps.refreshStatusWithoutSorting())
  useEffect(() => {
    if (isFocused) refreshSeenSnaps()
  }, [isFocused])

  // Undefined if the list is empty. The collection is shown only if its last story is less than 72
  // hours older than `refreshedAt`: 71 hours pass, exactly 72 don't. Since the reference is the
  // last refresh, the row doesn't vanish while the reader scrolls.
  const [newestSpecial] = special.data?.SearchAllCollections?.edges ?? []
  const firstVideo = video.data?.FindContentFeed?.edges[0]?.object
  // If one of the pinned collection's topics is the special topic, the pinned row is dropped and
  // the topic is left to `specialCollection`.
  const isSpecialPinned = pinned.collection?.topics?.some(({ id }) => id === specialTopicID)

  // Each of these sections is rendered only after the one above it. Otherwise a late section would push the visible
  // rows down.
  const hasPinnedEnded = hasEnded(pinned)
  // Each flag includes the one before it. If `special` responds before `otherTopics`, it stays
  // hidden until `otherTopics` has ended too. A query that fails also counts as ended, so it
  // doesn't block the sections below it. The video and the audio story aren't part of this chain.
  const haveOtherTopicsEnded = hasPinnedEnded && hasEnded(otherTopics)
  const hasSpecialEnded = haveOtherTopicsEnded && hasEnded(special)
  const hasTrendingEnded = hasSpecialEnded && hasEnded(trending)

  const sections = isTopLoaded
    ? composeHomeSections({
        snaps: snaps.data ?? [],
        runningNews: runningNews.data,
        homeTopics: homeTopics.data?.FindPromotedTopics ?? [],
        video: firstVideo?.__typename === 'VideoStory' ? firstVideo : null,
        audio: audio.data?.FindAllAudioStories?.edges[0] ?? null,
        pinnedCollection: isSpecialPinned ? null : pinned.collection,
        otherTopics: (hasPinnedEnded && latestData(otherTopics)?.FindPromotedTopics) || [],
        specialCollection:
          haveOtherTopicsEnded &&
          newestSpecial &&
          isFresh(newestSpecial.lastStoryAddedAt, refreshedAt)
            ? newestSpecial
            : null,
        trendingStories: (hasSpecialEnded && trending.data?.FindTrendingUGCFeed?.edges) || [],
        channels: hasTrendingEnded ? getChannelContents(channels.data) : [],
      })
    : []
  // Banners and snaps don't count as content. A page with only these rows still gets the skeleton
  // while loading, and is reported as empty afterwards.
  const isEmpty = !sections.some(({ type }) => type !== 'marketing-banner' && type !== 'snap')

  function refetch() {
    // Ignored until all queries have ended. The calls below aren't awaited, so they don't wait for
    // each other.
    if (loading) return
    refetchSources(homeTopics)
    runningNews.refetch()
    refetchSources(video, audio, pinned, special)
    snaps.refreshStatusWithSorting()
    refetchSources(trending, channels)
    // The new time changes the variables of `otherTopics`, which refetches them.
    setRefreshedAt(new Date())
  }

  // Errors that `isNotFound` accepts don't count as failures. Errors of the snaps and the breaking
  // news aren't included in `hasFailed` at all.
  return {
    data: isEmpty && loading ? homeSkeleton : sections,
    isEmpty: isEmpty && !loading,
    hasFailed: [homeTopics, ...queriesBelowTop].some(({ error }) => error && !isNotFound(error)),
    loading,
    refetch,
  }
}

/** Whether a query has ended at least once, with data or with an error. Stays true during a refetch. */
const hasEnded = ({ networkStatus, data }: { networkStatus: NetworkStatus; data?: unknown }) =>
  networkStatus !== NetworkStatus.loading || Boolean(data)

/** Whether the date is less than three days before `now`. */
const isFresh = (date: string | null, now: Date) =>
  Boolean(date) && now.getTime() - new Date(date ?? '').getTime() < 3 * 24 * 60 * 60 * 1000

/**
 * Drops entries without a channel, and contents without an object. A channel whose `contents` is
 * null is kept with an empty `stories`, so the caller must expect channels without stories.
 */
function getChannelContents(data: FindChannelsWithRecentContents | undefined): ChannelContents[] {
  return (data?.FindChannelsWithRecentContents ?? []).flatMap(({ channel, contents }) => {
    const stories = (contents?.edges ?? []).flatMap(({ object }) => object ?? [])
    return channel ? { channel, stories } : []
  })
}

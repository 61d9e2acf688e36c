import { useEffect, useState } from 'react'
import { isNotFound } from '@/core/data/errors'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useSearchAllContents } from '@/features/search/operations/SearchAllContents'
import { useFindVideoStoryByIDQuery } from '@/features/sharing/operations/FindVideoStoryByIDQuery'
import { afterInteractions } from '@/shell/afterInteractions'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { useUikit } from '@/uikit'
import { useFindAllVideoStoriesQuery } from '../../operations/FindAllVideoStoriesQuery'
import { getUniqueStories } from '../../video/videoLists'
import type { FeedDescription } from './readFeedDescription'
import { generateVideoVerticalData } from './verticalVideoItem'

/** The state of the next page of videos. */
export type NextVideos = ReturnType<typeof useVideoFeed>['next']

/** The videos for the pager. They include the one with `startID`, unless that is empty. */
export function useVideoFeed(description: FeedDescription, startID: string) {
  const { toCDN } = useUikit()
  const reader = useFindCurrentUserQuery()
  const isDeferred = useIsDeferred(reader.loading)
  const list = useList(description, startID, isDeferred)

  // Whether the video with `startID` is put before the list. For "Detail" and "Embed" it always is, otherwise only if
  // the list's first page doesn't have it. Later pages don't change this: if one of them has the video, too, the video
  // must not move there.
  const [isStartFirst, setIsStartFirst] = useState(
    description.type === 'Detail' || description.type === 'Embed' ? startID !== '' : undefined,
  )
  if (isStartFirst === undefined && list.cursorInfo) {
    setIsStartFirst(startID !== '' && !list.stories.some(({ id }) => id === startID))
  }
  const lookup = useFindVideoStoryByIDQuery({
    variables: { id: startID },
    notifyOnNetworkStatusChange: true,
    skip: isDeferred || !isStartFirst,
  })
  const startVideo = lookup.data?.FindVideoStoryByID
  const stories = getUniqueStories([...(startVideo ? [startVideo] : []), ...list.stories])

  const getStatus = () => {
    if (startVideo?.deletedAt || isNotFound(lookup.error)) return 'not found'
    if (isDeferred || (lookup.loading && !startVideo) || (list.loading && !list.cursorInfo)) {
      return 'loading'
    }
    if ((lookup.error && !startVideo) || list.hasFailed) return 'failed'
    return (isStartFirst && !startVideo) || stories.length === 0 ? 'not found' : 'ready'
  }

  const readerID = reader.data?.FindCurrentUser?.id
  return {
    status: getStatus(),
    videoList: stories.map(story => generateVideoVerticalData(story, toCDN, readerID)),
    next: {
      cursor: list.hasMore ? list.cursorInfo?.nextCursor : undefined,
      hasMore: list.hasMore,
      hasFailed: list.hasNextPageFailed,
      load: list.fetchMore,
    },
    retry() {
      // If the retry fails, `status` is "failed" again.
      refetchSources(lookup.error && lookup, list.hasFailed && list)
    },
  } as const
}

/**
 * Delays the queries until the reader's record has loaded, because the videos' URLs depend on it, and until the page's
 * opening animation has ended, because video players would make it stutter.
 */
function useIsDeferred(isReaderLoading: boolean) {
  const [isDeferred, setDeferred] = useState(true)
  useEffect(() => {
    if (!isReaderLoading) return afterInteractions(() => setDeferred(false))
  }, [isReaderLoading])
  return isDeferred
}

function useList(description: FeedDescription, startID: string, isDeferred: boolean) {
  const { type, size, cursor, cursorType, query, sortType } = description
  const tracker = useTrackerConsumer()
  // In state, because a login changes the alias, and the list must stay the same.
  const [userAliasID] = useState(tracker.userIdentity?.userAliasId ?? '')
  const variables =
    type === 'Detail'
      ? ({
          size,
          cursor: '1',
          cursorType: 'PAGE',
          filter: { userAliasID, sourceVideoStoryID: startID },
        } as const)
      : { size, cursor, cursorType, filter: description.filter }

  const all = usePagedList(
    useFindAllVideoStoriesQuery({
      variables,
      notifyOnNetworkStatusChange: true,
      skip: isDeferred || (type !== 'Detail' && type !== 'FindAll'),
    }),
    'FindAllVideoStories',
    {
      getNextVariables: info => ({
        cursorType: info.cursorType ?? cursorType,
        filter: { ...variables.filter, includePinned: false },
      }),
    },
  )
  const search = usePagedList(
    useSearchAllContents({
      variables: { size, cursor, cursorType, filter: description.filter, query, sortType },
      notifyOnNetworkStatusChange: true,
      skip: isDeferred || type !== 'Search',
    }),
    'SearchAllContents',
    { getNextVariables: info => ({ cursorType: info.cursorType ?? cursorType }) },
  )
  if (type !== 'Search') return { ...all, stories: all.edges }
  const stories = search.edges.flatMap(({ object }) =>
    object?.__typename === 'VideoStory' ? object : [],
  )
  return { ...search, stories }
}

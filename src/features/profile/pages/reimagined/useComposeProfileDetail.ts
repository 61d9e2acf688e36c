import { usePagedList, whileHasMore } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { refetchSources } from '@/core/data/refetchSources'
import { toContents, useCardFeed } from '@/features/home/reimagined/composers/useCardFeed'
import { useFindStoryFeedByAuthorIDQuery } from '@/features/writing/operations/FindStoryFeedByAuthorIDQuery'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { useFindCurrentUserReactionsQuery } from '../../operations/FindCurrentUserReactionsQuery'
import FindStoryFeedByPublisherIDQuery from '../../operations/FindStoryFeedByPublisherIDQuery'
import { useOwnComments } from '../../useOwnComments'
import { composeProfileSections, ownTabs } from './composeProfileSections'
import { useFetchProfileDataFromAuthorSlug } from './useFetchProfileDataFromAuthorSlug'

const size = 5
const firstPage = { cursorType: 'PAGE', cursor: '1', size } as const

/** The rows of the profile that the route names. */
export function useComposeProfileDetail() {
  const lookup = useFetchProfileDataFromAuthorSlug()
  const { profileData, currentUser, loading, sectionType, isReaderKnown } = lookup
  const id = profileData?.id ?? ''
  const isBlocked = sectionType === 'user' && Boolean(currentUser?.blockedUserIDs?.includes(id))
  const isWaiting = sectionType === 'user' && !isReaderKnown
  const canFetch = Boolean(id) && !isBlocked && !isWaiting
  const fetchOnlyFor = (...types: (typeof sectionType)[]) => ({
    skip: !canFetch || !types.includes(sectionType),
    notifyOnNetworkStatusChange: true,
  })

  const authorStories = usePagedList(
    useFindStoryFeedByAuthorIDQuery({
      variables: { authorID: id, ...firstPage },
      ...fetchOnlyFor('user', 'self-content'),
    }),
    'FindStoryFeedByAuthorID',
  )
  // Publishers have thousands of stories. `usePagedList` would write all loaded ones to the cache again with each page.
  const { entries, ...publisherFeed } = useCardFeed(FindStoryFeedByPublisherIDQuery, {
    variables: { publisherID: id, ...firstPage },
    getPage: data => toContents(data.FindStoryFeedByPublisherID),
    getNextCursor: whileHasMore,
    fetchPolicy: 'cache-first',
    ...fetchOnlyFor('publisher'),
  })
  const publisherStories = {
    ...publisherFeed,
    edges: entries.flatMap(({ object }) => object ?? []),
    refetchAllPages: publisherFeed.refetch,
  }
  const comments = useOwnComments(id, { size, ...fetchOnlyFor('self-comment') })
  const reactions = usePagedList(
    useFindCurrentUserReactionsQuery({
      variables: firstPage,
      ...fetchOnlyFor('self-reaction'),
    }),
    'FindCurrentUserReactions',
  )
  const list = {
    user: authorStories,
    publisher: publisherStories,
    'self-content': authorStories,
    'self-comment': comments,
    'self-reaction': reactions,
  }[sectionType]
  // Each visit refetches the list, because it may have new entries by then.
  useRefetchCachedList(list, canFetch ? `${sectionType} ${id}` : null)
  useOnPageReturn(() => {
    if (canFetch && ownTabs[sectionType] !== undefined) list.refetchAllPages()
  })

  return {
    // Also true while the list is loading. Otherwise `onEndReached` would be called during the request and ignored, and
    // the next page would never load.
    loading: loading || list.loading,
    sectionType,
    hasFailed: lookup.hasFailed,
    sectionData: composeProfileSections({
      profileData,
      loading,
      sectionType,
      isBlocked,
      list: isWaiting ? { ...list, loading: true } : list,
    }),
    fetchMore() {
      if (canFetch) list.fetchMore()
    },
    refetch() {
      if (loading) return
      const { refetchCurrentUser, refetchProfile } = lookup
      refetchSources({ refetch: refetchCurrentUser }, { refetch: refetchProfile }, canFetch && list)
    },
  }
}

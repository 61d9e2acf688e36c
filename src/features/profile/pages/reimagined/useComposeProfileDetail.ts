import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRenewedVisit } from '@/core/data/paging/useRenewedVisit'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindStoryFeedByAuthorIDQuery } from '@/features/writing/operations/FindStoryFeedByAuthorIDQuery'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { useFindCurrentUserReactionsQuery } from '../../operations/FindCurrentUserReactionsQuery'
import { useFindStoryFeedByPublisherIDQuery } from '../../operations/FindStoryFeedByPublisherIDQuery'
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
  const mayAsk = Boolean(id) && !isBlocked && !isWaiting
  const onlyFor = (...types: (typeof sectionType)[]) => ({
    skip: !mayAsk || !types.includes(sectionType),
    notifyOnNetworkStatusChange: true,
  })

  const authorStories = usePagedList(
    useFindStoryFeedByAuthorIDQuery({
      variables: { authorID: id, ...firstPage },
      ...onlyFor('user', 'self-content'),
    }),
    'FindStoryFeedByAuthorID',
  )
  const publisherStories = usePagedList(
    useFindStoryFeedByPublisherIDQuery({
      variables: { publisherID: id, ...firstPage },
      ...onlyFor('publisher'),
    }),
    'FindStoryFeedByPublisherID',
  )
  const comments = useOwnComments(id, { size, ...onlyFor('self-comment') })
  const reactions = usePagedList(
    useFindCurrentUserReactionsQuery({
      variables: firstPage,
      ...onlyFor('self-reaction'),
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
  // Publishers and readers go on writing, commenting and reacting.
  useRenewedVisit(list, mayAsk ? `${sectionType} ${id}` : null)
  useOnPageReturn(() => {
    if (mayAsk && ownTabs[sectionType] !== undefined) list.renew()
  })

  return {
    // While the list is asked for, its end must not be told: it would be told only once, and unheard.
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
      if (mayAsk) list.fetchMore()
    },
    refetch() {
      if (loading) return
      const { refetchCurrentUser, refetchProfile } = lookup
      refetchSources({ refetch: refetchCurrentUser }, { refetch: refetchProfile }, mayAsk && list)
    },
  }
}

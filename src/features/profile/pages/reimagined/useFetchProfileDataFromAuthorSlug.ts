import { isNotFound } from '@/core/data/errors'
import type { CurrentUser, Publisher, User } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindProfileBySlugQuery } from '@/core/records/FindProfileBySlugQuery'
import { useRouteParams } from '@/navigation/routes'

export type Profile = User | Publisher

export type SectionType = 'self-content' | 'self-comment' | 'self-reaction' | 'publisher' | 'user'

/** The profile of the route's `author`, and whether it is the reader's own. */
export function useFetchProfileDataFromAuthorSlug() {
  const { author, slug } = useRouteParams<'Profile'>()
  const lookup = useFindProfileBySlugQuery({
    variables: { slug: author },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !author,
  })
  const reader = useFindCurrentUserQuery()
  const isUnknown = isNotFound(lookup.error)
  const profileData = (!isUnknown && lookup.data?.FindProfileBySlug) || undefined
  const currentUser = reader.data?.FindCurrentUser ?? undefined
  return {
    profileData,
    currentUser,
    loading: lookup.loading || reader.loading,
    /**
     * False until the current user has loaded. Until then the own profile looks like another user's, and no user is
     * blocked.
     */
    isReaderKnown: Boolean(currentUser) || !reader.loading,
    /** The query failed, so the profile may well exist. */
    hasFailed: Boolean(lookup.error) && !isUnknown,
    sectionType: getSectionType(profileData, currentUser, slug),
    refetchCurrentUser: () => reader.refetch(),
    refetchProfile: () => lookup.refetch(),
  }
}

/** The first segment of a profile's path: the publisher's slug or the user's name. */
export const getProfileName = (profile: Profile) =>
  profile.__typename === 'Publisher' ? profile.slug : (profile.username ?? '')

function getSectionType(profile?: Profile, reader?: CurrentUser, tab?: string): SectionType {
  if (profile?.__typename === 'Publisher') return 'publisher'
  if (!profile || profile.id !== reader?.id) return 'user'
  if (tab === 'komentar') return 'self-comment'
  return tab === 'menyukai' ? 'self-reaction' : 'self-content'
}

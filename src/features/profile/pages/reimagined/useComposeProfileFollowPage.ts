import { refetchSources } from '@/core/data/refetchSources'
import type { SimpleUser } from '@/core/data/types'
import { feedEnd } from '@/features/home/reimagined/composers/feedItems'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import { useFollowList } from '../lists/useFollowList'
import type { ListStateItem } from './composeProfileSections'
import { useFetchProfileDataFromAuthorSlug } from './useFetchProfileDataFromAuthorSlug'

export type FollowSectionItem =
  | SectionItem<'profile-follow-header', string>
  | SectionItem<'profile-follow-item', SimpleUser | typeof PLACEHOLDER>
  | ListStateItem

const texts = {
  follower: { unit: 'Pengikut', empty: 'Tidak ada pengikut' },
  following: { unit: 'Mengikuti', empty: 'Tidak ada user yang mengikuti' },
}

/** The rows with the followers of a profile, or with the users whom it follows. */
export function useComposeProfileFollowPage({ slug }: { slug: string }) {
  const kind = slug === 'follower' ? 'follower' : 'following'
  const lookup = useFetchProfileDataFromAuthorSlug()
  const profile = lookup.profileData
  const list = useFollowList({ profile, kind })
  const { edges, cursorInfo } = list
  const loading = lookup.loading || list.loading
  const { unit, empty } = texts[kind]

  function compose() {
    const rows = new SectionList<FollowSectionItem>()
    if (edges.length === 0 && !loading && (lookup.hasFailed || list.hasFailed)) {
      rows.add({ type: 'failed-section-item', value: null })
      return rows.items
    }
    rows.add({ type: 'profile-follow-header', value: `${cursorInfo?.count ?? '–'} ${unit} ` })
    if (edges.length > 0) {
      for (const value of edges) rows.add({ type: 'profile-follow-item', value })
      rows.add(...feedEnd({ ...list, loading }))
    } else if (loading) {
      for (let row = 0; row < 10; row++)
        rows.add({ type: 'profile-follow-item', value: PLACEHOLDER })
    } else rows.add({ type: 'empty-section-item', value: { type: 'no-profile', title: empty } })
    return rows.items
  }

  return {
    sectionData: compose(),
    loading,
    fetchMore() {
      if (!loading) list.fetchMore()
    },
    refetch() {
      if (loading) return
      const { refetchCurrentUser, refetchProfile } = lookup
      refetchSources({ refetch: refetchProfile }, { refetch: refetchCurrentUser }, profile && list)
    },
  }
}

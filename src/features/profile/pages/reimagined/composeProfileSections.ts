import type { PagedList } from '@/core/data/paging/usePagedList'
import type { Comment, StoryMini, UserReactionWithObject } from '@/core/data/types'
import {
  type FeedState,
  feedEnd,
  type LoadMoreItem,
} from '@/features/home/reimagined/composers/feedItems'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import type { ArtworkStateViewProps } from '@/uikit2'
import { BLOCKED_NOTICE } from '../../BlockedView'
import type { ProfileTab } from './ProfileTabSelector'
import type { Profile, SectionType } from './useFetchProfileDataFromAuthorSlug'

type OrSkeleton<Value> = Value | typeof PLACEHOLDER

/** Rendered in place of a list's rows, or after them. */
export type ListStateItem =
  | SectionItem<'empty-section-item', ArtworkStateViewProps>
  | SectionItem<'failed-section-item', null>
  | LoadMoreItem

type EntryItem =
  | SectionItem<'profile-content-feed-section-item', OrSkeleton<StoryMini>>
  | SectionItem<'profile-comment-section-item', OrSkeleton<Comment>>
  | SectionItem<'profile-reactions-section-item', OrSkeleton<UserReactionWithObject>>

export type ProfileSectionItem =
  | SectionItem<'profile-detail-header', OrSkeleton<{ profileData: Profile }>>
  | SectionItem<'self-profile-tab-selector', { currentTab: ProfileTab }>
  | EntryItem
  | ListStateItem

type Row = Parameters<SectionList<ProfileSectionItem>['add']>[0]

interface Sources {
  profileData?: Profile
  loading: boolean
  sectionType: SectionType
  isBlocked: boolean
  /** The list for `sectionType`. */
  list: FeedState & Pick<PagedList<EntryItem['value']>, 'edges' | 'hasFailed'>
}

const stories = { type: 'profile-content-feed-section-item', emptyType: 'no-content' } as const

const sections = {
  publisher: stories,
  user: stories,
  'self-content': stories,
  'self-comment': { type: 'profile-comment-section-item', emptyType: 'no-comment' },
  'self-reaction': { type: 'profile-reactions-section-item', emptyType: 'no-likes' },
} as const

export const ownTabs: Partial<Record<SectionType, ProfileTab>> = {
  'self-content': '',
  'self-comment': 'komentar',
  'self-reaction': 'menyukai',
}

/** The rows of a profile; none when there is no such profile. */
export function composeProfileSections(sources: Sources): ProfileSectionItem[] {
  const { profileData, loading, sectionType } = sources
  const rows = new SectionList<ProfileSectionItem>()
  if (!profileData) {
    if (loading) rows.add({ type: 'profile-detail-header', value: PLACEHOLDER })
    return rows.items
  }
  rows.add({ type: 'profile-detail-header', value: { profileData } })
  const currentTab = ownTabs[sectionType]
  if (currentTab !== undefined)
    rows.add({ type: 'self-profile-tab-selector', value: { currentTab } })
  for (const row of composeList(sources)) rows.add(row)
  return rows.items
}

function composeList({ sectionType, isBlocked, list }: Sources): Row[] {
  if (isBlocked) return [{ type: 'empty-section-item', value: BLOCKED_NOTICE }]
  const { type, emptyType } = sections[sectionType]
  const { edges, loading, hasFailed, hasMore } = list
  if (edges.length === 0 && !hasMore) {
    if (loading) return Array.from({ length: 5 }, () => ({ type, value: PLACEHOLDER }))
    if (hasFailed) return [{ type: 'failed-section-item', value: null }]
    return [{ type: 'empty-section-item', value: { type: emptyType } }]
  }
  return [...edges.map(value => ({ type, value }) as Row), ...feedEnd(list)]
}

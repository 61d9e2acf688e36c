import type { Routes } from '@/navigation/routes'

export const profileTabs = [
  {
    name: 'konten',
    key: 'stories',
    title: 'Konten',
    feed: 'POST',
    empty: { type: 'no-content', title: 'Belum ada konten' },
  },
  {
    name: 'komentar',
    key: 'comments',
    title: 'Komentar',
    feed: 'COMMENT',
    empty: { type: 'no-comment', title: 'Belum ada komentar' },
  },
  {
    name: 'suka',
    key: 'likes',
    title: 'Suka',
    feed: 'LIKE',
    empty: { type: 'no-likes', title: 'Belum ada yang disukai' },
  },
] as const

export type FeedKind = (typeof profileTabs)[number]['feed']

export const tabNameIndex: string[] = profileTabs.map(({ name }) => name)

const segments = [undefined, 'komentar', 'menyukai']

/** A `tab` in the query string takes precedence over the path's `segment`. An unknown name opens the first tab. */
export function getTabIndex({ 0: segment, query }: Pick<Routes['Profile'], 0 | 'query'>) {
  const named = new URLSearchParams(query).getAll('tab')
  return Math.max(
    0,
    named.length === 1 ? tabNameIndex.indexOf(named[0]) : segments.indexOf(segment),
  )
}

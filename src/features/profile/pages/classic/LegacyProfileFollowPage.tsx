import { NotFoundView } from '@/navigation/NotFoundView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { type Routes, useRouteParams } from '@/navigation/routes'
import { useProfileHandler } from '@/navigation/useProfileHandler'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { useFollowList } from '../lists/useFollowList'
import { ProfileHorizontalListView } from './ProfileHorizontalListView'

export default function LegacyProfileFollowPage() {
  const params = useRouteParams<'ProfileFollow'>()
  return params.author ? <FollowList key={params.author} {...params} /> : <NotFoundView />
}

function FollowList({ author, slug }: Routes['ProfileFollow']) {
  const { userData, publisherData, loading, error, refetch } = useProfileHandler({ slug: author })
  const profile = userData ?? publisherData
  // A publisher follows nobody.
  const kind = slug === 'following' && userData ? 'following' : 'follower'
  const list = useFollowList({ profile, kind })
  const count = list.cursorInfo?.count ?? '–'

  if (!profile) {
    const skeleton = <ProfileHorizontalListView title={t('common:load', 'Memuat')} loading />
    return (
      <RecordFallback loading={loading} error={error} onRetry={refetch} placeholder={skeleton} />
    )
  }
  if (list.hasFailed) return <ServerDown loading={list.loading} onRetry={list.refetch} />
  return (
    <ProfileHorizontalListView
      title={
        kind === 'following'
          ? t('common:total-following', { count, defaultValue: '{{count}} Mengikuti' })
          : t('common:total-followers', { count, defaultValue: '{{count}} Pengikut' })
      }
      profiles={list.edges}
      loading={list.loading}
      showMore={Boolean(list.cursorInfo?.hasMore)}
      handleFetchMore={list.fetchMore}
    />
  )
}

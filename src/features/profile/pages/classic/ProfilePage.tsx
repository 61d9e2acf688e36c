import { ScrollView } from 'react-native'
import { useBlockUsers } from '@/features/comments/useBlockUsers'
import { NotFoundView } from '@/navigation/NotFoundView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { type Routes, useRouteParams } from '@/navigation/routes'
import { useProfileHandler } from '@/navigation/useProfileHandler'
import { placeholderElements } from './feedElements'
import { ProfileContentView } from './ProfileContentView'
import { ProfileHeaderPlaceholder, ProfileHeaderView } from './ProfileHeaderView'
import { getTabIndex } from './profileTabs'

export default function ProfilePage() {
  const params = useRouteParams<'Profile'>()
  return params.author ? <Profile key={params.author} {...params} /> : <NotFoundView />
}

function Profile(params: Routes['Profile']) {
  const { author } = params
  const { loading, error, refetch, isSelf, ...records } = useProfileHandler({ slug: author })
  const { userData, publisherData } = records
  const block = useBlockUsers({ userID: isSelf ? '' : userData?.id })
  const profile = publisherData ?? userData

  // While `block.loading` is true, `isUserBlocked` is always false, and the stories of a blocked user would be visible.
  if (!profile || loading || block.loading) {
    return (
      <RecordFallback
        loading={loading || block.loading}
        error={error}
        onRetry={refetch}
        placeholder={
          <ScrollView showsVerticalScrollIndicator={false}>
            <ProfileHeaderPlaceholder {...records} />
            {placeholderElements}
          </ScrollView>
        }
      />
    )
  }
  return (
    <ProfileContentView
      profileId={profile.id}
      isPublisher={Boolean(publisherData)}
      isSelf={isSelf}
      isUserBlocked={block.isUserBlocked}
      activeTab={getTabIndex(params)}
      headerComponent={
        <ProfileHeaderView
          userData={userData}
          publisherData={publisherData}
          slug={author}
          isSelf={isSelf}
          isBlocked={block.isUserBlocked}
        />
      }
    />
  )
}

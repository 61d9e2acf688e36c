import type { LayoutChangeEvent } from 'react-native'
import type { Publisher, User } from '@/core/data/types'
import { useFollowHandler } from '@/features/sharing/reimagined/useFollowHandler'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { getPlatformURL } from '@/uikit'
import { ProfileHeader, type ProfileHeaderData, View } from '@/uikit2'
import { useFindCountFollowedByUserIDAndObjectTypeQuery } from '../../operations/FindCountFollowedByUserIDAndObjectTypeQuery'
import { useBlockUsers } from './useBlockUsers'
import { getProfileName, type Profile } from './useFetchProfileDataFromAuthorSlug'

interface Props {
  data: Profile
  /** Called only for the reader's own profile. */
  onLayout?: (event: LayoutChangeEvent) => void
}

type Stats = ProfileHeaderData['stats']

/** Cover, name, counts and buttons of a user or a publisher. */
export function ProfileHeaderView({ data, onLayout }: Props) {
  const { id, __typename: kind } = data
  const isSelf = useFindCurrentUser()?.id === id
  const { isUserBlocked, unBlockUser } = useBlockUsers({ blockedUserID: id })
  const { isFollowed, toogleFollow, followerCount, loading } = useFollowHandler({
    id,
    type: kind === 'Publisher' ? 'PUBLISHER' : 'USER',
    appearance: {
      follow: { message: `${kind} berhasil diikuti` },
      unfollow: { message: `${kind} berhenti diikuti` },
    },
    options: { fetchFollowerStats: true },
  })
  const followed = useFindCountFollowedByUserIDAndObjectTypeQuery({
    variables: { userID: id, objectType: 'USER' },
    fetchPolicy: 'cache-and-network',
    skip: kind === 'Publisher',
  })
  const stats = {
    followerCount,
    followCount: followed.data?.FindCountFollowedByUserIDAndObjectType,
  }
  const follow = { isFollowed, onClick: toogleFollow, isLoading: loading }
  const lists = {
    followerPage: { to: `/${getProfileName(data)}/follower` },
    followingPage: { to: `/${getProfileName(data)}/following` },
  }

  if (data.__typename === 'Publisher') {
    return (
      <ProfileHeader
        type="publisher"
        data={mapPublisherToPublisherProfileHeader(data, stats)}
        url={{
          ...lists,
          facebook: toExternalLink(data.facebookURL),
          instagram: toExternalLink(data.instagramURL),
          x: toExternalLink(data.twitterURL),
          website: toExternalLink(data.website),
        }}
        actions={{ follow: { ...follow, disabled: loading } }}
      />
    )
  }
  const user = { data: mapUserToCommonProfileData(data, stats), url: lists }
  if (isSelf) {
    return (
      <View onLayout={onLayout}>
        <ProfileHeader type="self" {...user} actions={{ editProfile: { to: '/profile/edit' } }} />
      </View>
    )
  }
  const unblock = isUserBlocked ? { text: 'Unblock', onClick: unBlockUser } : undefined
  return <ProfileHeader type="user" {...user} actions={{ follow, unblock }} />
}

const toExternalLink = (address?: string | null) =>
  address ? { to: getPlatformURL(address) } : undefined

const mapPublisherToPublisherProfileHeader = (publisher: Publisher, stats: Stats) => ({
  name: publisher.name,
  avatarImageURL: publisher.avatarMedia?.externalURL,
  coverImageURL: publisher.coverMedia?.externalURL,
  caption: publisher.description,
  isVerified: publisher.isVerified,
  companyName: publisher.organisation?.companyName,
  stats,
})

const mapUserToCommonProfileData = (user: User, stats: Stats) => ({
  name: user.name,
  avatarImageURL: user.profilePictureMedia?.externalURL,
  coverImageURL: user.coverPictureMedia?.externalURL,
  caption: user.aboutMe,
  isVerified: user.isVerified,
  stats,
})

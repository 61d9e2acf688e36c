import type { Publisher, SimplePublisher, SimpleUser, User } from '@/core/data/types'
import { useFollowHandler } from '@/features/sharing/reimagined/useFollowHandler'
import { AvatarHeader, View } from '@/uikit2'

interface Props {
  data: SimpleUser | User | SimplePublisher | Publisher
  size?: 'small' | 'medium' | 'large'
}

/** A row with a user or a publisher and a follow button. */
export function ProfileFollowCardView({ data, size = 'small' }: Props) {
  const isUser = data.__typename === 'User'
  const path = isUser ? data.username : data.slug
  const picture = isUser ? data.profilePictureMedia : data.avatarMedia
  const { isFollowed, toogleFollow, followerCount, loading } = useFollowHandler({
    id: data.id,
    type: isUser ? 'USER' : 'PUBLISHER',
    appearance: {
      follow: { message: `${data.__typename} berhasil diikuti` },
      unfollow: { message: `${data.__typename} telah berhenti diikuti` },
    },
    options: { fetchFollowerStats: true },
  })
  return (
    <View paddingY={16} paddingX={20}>
      <AvatarHeader
        size={size}
        navigate={{ to: `/${path}` }}
        avatar={{ imageUrl: picture?.externalURL || 'placeholder.jpg', bordered: true }}
        content={{ title: data.name ?? '', description: `${followerCount ?? '–'} Pengikut` }}
        action={{
          text: isFollowed ? 'Diikuti' : 'Ikuti',
          variant: isFollowed ? 'line' : 'primary',
          onClick: toogleFollow,
          loading,
          showLoader: true,
        }}
      />
    </View>
  )
}

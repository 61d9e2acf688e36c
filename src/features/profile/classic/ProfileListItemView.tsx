import { FollowHandler } from '@/features/sharing/FollowHandler'
import { useFindCountFollowerByObjectIDAndObjectTypeQuery } from '@/features/sharing/operations/FindCountFollowerByObjectIDAndObjectTypeQuery'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { t } from '@/shell/texts'
import { Avatar, AvatarHeader, Button, Icon, Text, View } from '@/uikit'
import { getProfileData, type ProfilePublisher, type ProfileUser } from './getProfileData'

interface Props {
  user?: ProfileUser | null
  publisher?: ProfilePublisher | null
  onNavigateTo?: () => void
  /** Called when the follow button is pressed. `wasFollowing` is the state before the press. */
  actionHandler?: (wasFollowing: boolean) => void
  squareAvatar?: boolean
}

const layout = {
  nameSingleLine: true,
  alignContentToCenter: true,
  avatarPaddingRight: 6,
  badgePosition: 'after-name',
} as const

/** A user or a publisher as a row of the classic lists. Without either it is the row's skeleton. */
export const ProfileListItemView = (props: Props) =>
  props.user || props.publisher ? <ProfileRow {...props} /> : <LoadingRow {...props} />

function ProfileRow({ user, publisher, onNavigateTo, actionHandler, squareAvatar }: Props) {
  const { id, username, name, avatar, info, isPublisher } = getProfileData(user, publisher)
  const object = { objectID: id, objectType: isPublisher ? 'PUBLISHER' : 'USER' } as const
  const isSelf = useFindCurrentUser()?.id === id
  const { data } = useFindCountFollowerByObjectIDAndObjectTypeQuery({
    variables: object,
    context: { persistedQuery: true },
  })
  const count = data?.FindCountFollowerByObjectIDAndObjectType ?? '–'
  const kind = isPublisher ? `${t('profile:type.publisher', 'Publisher')} · ` : ''

  const button = (
    <FollowHandler key={id} {...object}>
      {(toggleFollow, isFollowing) => (
        <Button
          size="small"
          qaTag="btn-follow"
          variant={isFollowing ? 'default' : 'primary'}
          onClick={() => {
            // `FollowHandler` shows the error.
            toggleFollow().catch(() => {})
            actionHandler?.(isFollowing)
          }}
        >
          {isFollowing ? t('common:followed', 'Diikuti') : t('common:follow', 'Ikuti')}
        </Button>
      )}
    </FollowHandler>
  )
  return (
    <AvatarHeader
      {...layout}
      to={`/${username}`}
      onNavigateTo={onNavigateTo}
      image={<Avatar qaTag="avatar" bordered square={squareAvatar} src={avatar} name={name} />}
      name={
        <Text qaTag="profile-name" fontWeight="medium" size="small">
          {name}
        </Text>
      }
      badge={
        info.verified && (
          <View flexDirection="row" flexAlignItems="center" marginLeft={4}>
            <Icon name="verified-green" size="micro" />
          </View>
        )
      }
      info={
        <Text qaTag="total-followers" size="micro" colorScheme="secondary">
          {kind + t('common:total-followers', { defaultValue: '{{count}} Pengikut', count })}
        </Text>
      }
      action={!isSelf && button}
    />
  )
}

function LoadingRow({ squareAvatar }: Props) {
  const text = `${t('common:load', 'Memuat')}...`
  return (
    <View aria-hidden>
      <AvatarHeader
        {...layout}
        image={<Avatar bordered square={squareAvatar} placeholder />}
        name={
          <Text qaTag="profile-name" fontWeight="medium" size="small" placeholder>
            {text}
          </Text>
        }
        info={
          <Text size="micro" colorScheme="secondary">
            {text}
          </Text>
        }
        action={
          <Button size="small" qaTag="btn-follow" disabled>
            {text}
          </Button>
        }
      />
    </View>
  )
}

import type { CurrentUser } from '@/core/data/types'
import { ProfileMeter } from '@/features/home/classic/ProfileMeter'
import { isStaff } from '@/features/profile/menu/isStaff'
import { EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Avatar, AvatarHeader, Badge, Icon, LabelLink, Separator, Text, View } from '@/uikit'

const EDIT_PATH = '/profile/edit'

/** The current user, at the top of the classic menu. */
export function ProfileCard({ user }: { user: CurrentUser }) {
  const { trackEvent } = useTracking({
    context: { profile_id: user.id, profile_type: ProfileTypes.USER },
  })
  const { name, profileMeter } = user
  const percentage = profileMeter ?? 0
  const picture = user.profilePictureMedia?.externalURL
  return (
    <View width="100%">
      <View padding={12}>
        <AvatarHeader
          alignContentToCenter
          nameSingleLine
          to={`/${user.username}`}
          onNavigateTo={() => trackEvent({ name: EventTypes.CLICK_PROFILE })}
          image={<Avatar qaTag="profile-pict" size="big" src={picture} name={name} />}
          label={
            isStaff(user) && (
              <Badge text="Internal" backgroundColor="gray60" color="white" size="small" />
            )
          }
          name={
            <Text qaTag="profile-name" fontWeight="bold">
              {name}
            </Text>
          }
          description={
            <View flexAlignItems="flex-start">
              <LabelLink
                to={`/${user.username}`}
                onClick={() => trackEvent({ name: EventTypes.CLICK_PROFILE })}
                style={contact}
              >
                <Text colorScheme="secondary" numberOfLines={1} style={{ flexShrink: 1 }}>
                  {user.email || user.phone}
                </Text>
                {user.isVerified && <Icon name="verified-green" size="micro" />}
              </LabelLink>
              <LabelLink
                to={EDIT_PATH}
                onClick={() => trackEvent({ name: EventTypes.CLICK_EDIT_PROFILE })}
              >
                <Text color="blue" size="small">
                  Ubah Profil
                </Text>
              </LabelLink>
            </View>
          }
        />
      </View>
      {percentage < 80 && (
        <>
          <Separator />
          <View flexDirection="row" paddingY={12} paddingX={20}>
            <ProfileMeter to={EDIT_PATH} percentage={percentage} />
          </View>
        </>
      )}
      <Separator />
    </View>
  )
}

const contact = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  maxWidth: '100%',
  marginTop: 4,
  marginBottom: 12,
} as const

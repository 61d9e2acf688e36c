import type { CurrentUser } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { AvatarHeader, Badge, Icon, LabelLink, ProgressBar, Separator, Text, View } from '@/uikit2'
import { isStaff } from '../../menu/isStaff'
import { getProfileMeterColor } from './getProfileMeterColor'

const COMPLETE_ENOUGH = 80

/** The current user, with a progress bar while their profile is incomplete. */
export function LoginAvatarHeader({ currentUser }: { currentUser: CurrentUser }) {
  const { trackEvent } = useTracking()
  const { id, name, email, isVerified, profilePictureMedia, profileMeter } = currentUser
  const track = (eventName: string) =>
    trackEvent({ name: eventName, context: { profile_id: id, profile_type: 'user' } })
  return (
    <View
      flexDirection="column"
      flexGap={16}
      paddingX={20}
      paddingY={16}
      backgroundColorScheme="primary"
    >
      <AvatarHeader
        size="large"
        avatar={{ imageUrl: profilePictureMedia?.externalURL ?? '', bordered: true }}
        label={
          isStaff(currentUser) && (
            <Badge type="light" color="gray" size="small">
              Internal
            </Badge>
          )
        }
        content={{
          title: name ?? '',
          description: email ?? '',
          iconName: isVerified ? 'check-fill' : undefined,
        }}
        action={{
          to: '/profile/edit',
          text: 'Ubah Profil',
          onClick: () => track(EventTypes.CLICK_EDIT_PROFILE),
        }}
        appearance={{ actionPlacement: 'bottom' }}
      />
      {profileMeter !== null && profileMeter < COMPLETE_ENOUGH && (
        <>
          <Separator size="hairline" />
          <LabelLink to="/profile/edit" onClick={() => track(EventTypes.CLICK_PROFILE_METER)}>
            <ProfileMeter percentage={profileMeter} />
          </LabelLink>
        </>
      )}
    </View>
  )
}

function ProfileMeter({ percentage }: { percentage: number }) {
  const color = getProfileMeterColor(percentage)
  return (
    <View flexDirection="column" flexGap={8}>
      <View flexDirection="row" flexAlignItems="center" flexGap={16}>
        <View flex={1}>
          <View flexDirection="row" flexGap={4}>
            <Text>Kelengkapan profil</Text>
            <Text color={color}>{`${percentage}%`}</Text>
          </View>
          <Text size="small" colorScheme="secondary">
            Yuk, lengkapi profilmu agar lebih dikenal
          </Text>
        </View>
        <Icon name="chevron-right" tintColor="primary" />
      </View>
      <ProgressBar progress={percentage} barColor={color} />
    </View>
  )
}

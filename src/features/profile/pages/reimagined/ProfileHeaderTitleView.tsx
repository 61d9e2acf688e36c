import { AnimatedElementTransition } from '@/navigation/AnimatedElementTransition'
import { AnimatedImageTransition } from '@/navigation/AnimatedImageTransition'
import type { AnimatedConfig } from '@/navigation/animatedConfig'
import { Icon, Text, useTheme, View } from '@/uikit2'
import {
  type Profile,
  useFetchProfileDataFromAuthorSlug,
} from './useFetchProfileDataFromAuthorSlug'

/** The navigation header's title: the name of the route's profile, or the logo if there is no such profile. */
export function ProfileHeaderTitleView(props: {
  animatedConfig?: AnimatedConfig
  children?: string
}) {
  const { profileData, loading } = useFetchProfileDataFromAuthorSlug()
  const { type } = useTheme()
  const logo = `assets/logos/lorvanta-new-${type}.png`
  return (
    <View flex={1} minHeight={32} flexAlignItems="center" flexJustifyContent="center">
      {!loading && !profileData && <AnimatedImageTransition image={[logo, logo]} />}
      {!loading && profileData && (
        <AnimatedElementTransition
          themeTransition={['dark', type]}
          animatedConfig={props.animatedConfig}
        >
          <Name profile={profileData} />
        </AnimatedElementTransition>
      )}
    </View>
  )
}

const Name = ({ profile }: { profile: Profile }) => (
  <View maxWidth="100%" flexDirection="row" flexAlignItems="center" flexGap={8}>
    <Text fontWeight="bold" numberOfLines={1} style={{ flexShrink: 1 }}>
      {profile.name}
    </Text>
    {profile.isVerified && <Icon name="check-fill" size="x-small" />}
  </View>
)

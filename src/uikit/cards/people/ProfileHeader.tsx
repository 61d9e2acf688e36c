import { memo, type ReactNode } from 'react'
import { Avatar } from '../../controls/avatars/Avatar'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'
import { DeactivationNotice } from './DeactivationNotice'
import { ProfileDetails } from './ProfileDetails'
import type { HeaderProfile } from './profileTypes'

interface Props {
  profile: HeaderProfile
  /**
   * "PLACEHOLDER" shows a skeleton, "BORDERED" a border, "ROUND CORNER" round corners. The ratio of the cover is 16:9,
   * with "WIDER RATIO COVER" 2:1, and with "SUPER ULTRA WIDE RATIO COVER" 4:1.
   */
  config?: ReadonlySet<string>
  /** The path that opens when the number of followed accounts is pressed. */
  toFollowing?: string
  /** The path that opens when the number of followers is pressed. */
  toFollower?: string
  /** Rendered at the bottom, such as a follow button. */
  action?: ReactNode
}

/** The header of a user's or publisher's page. */
export const ProfileHeader = memo(function ProfileHeader(props: Props) {
  const { profile, config = none, toFollowing, toFollower, action } = props
  const { toCDN } = useUikit()
  const { common } = useTheme()
  const placeholder = config.has('PLACEHOLDER')
  const { name, info } = profile
  const cover = getCoverRatio(config)
  const isDeactivated = info.status === 'inactive' || info.status === 'banned'
  return (
    <View
      flexDirection="column"
      overflow="hidden"
      bordered={config.has('BORDERED')}
      borderRadius={config.has('ROUND CORNER') ? 6 : 0}
    >
      <Thumbnail
        qaTag="cover"
        variant={cover.variant}
        src={toCDN(profile.cover, 'good', 480, cover.ratio)}
      />
      <View
        flexDirection="column"
        flexAlignItems="center"
        paddingX={20}
        paddingBottom={20}
        backgroundColor={common.component.background}
      >
        <View marginTop={-40} marginBottom={20}>
          <Avatar
            size="extra-big"
            bordered
            square={profile.isPublisher}
            src={profile.avatar}
            name={name}
            placeholder={placeholder}
            qaTag="profile-picture"
          />
        </View>
        <Text
          size="large"
          fontWeight="bold"
          textAlign="center"
          qaTag="profile-name"
          placeholder={placeholder}
        >
          {placeholder || !name ? 'Sedang memuat...' : name}
          {/* Inside the `Text`, so that the icon follows the last word of a name with two lines. */}
          {info.verified && '\u00A0'}
          {info.verified && <Icon name="verified-green" size="x-small" />}
        </Text>
        {isDeactivated ? (
          <DeactivationNotice placeholder={placeholder} />
        ) : (
          <>
            <ProfileDetails
              profile={profile}
              placeholder={placeholder}
              toFollowing={toFollowing}
              toFollower={toFollower}
            />
            {action}
          </>
        )}
      </View>
    </View>
  )
})

const none: ReadonlySet<string> = new Set()

function getCoverRatio(config: ReadonlySet<string>) {
  if (config.has('SUPER ULTRA WIDE RATIO COVER')) {
    return { variant: 'super-ultra-wide', ratio: [4, 1] } as const
  }
  if (config.has('WIDER RATIO COVER')) return { variant: 'wider', ratio: [2, 1] } as const
  return { variant: 'wide', ratio: [16, 9] } as const
}

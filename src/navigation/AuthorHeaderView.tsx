import { useNavigation } from '@react-navigation/native'
import { TouchableOpacity } from 'react-native'
import type { Media } from '@/core/data/types'
import { CachedImage } from '@/platform/images'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import {
  Avatar,
  AvatarHeader,
  type AvatarSize,
  Icon,
  Image,
  Text,
  useTheme,
  useUikit,
  View,
} from '@/uikit'
import { openNestedScreen } from './openNestedScreen'

type Picture = Pick<Media, 'externalURL'> | null

interface Publisher {
  __typename: 'Publisher'
  id?: string | null
  name?: string | null
  slug?: string | null
  isVerified?: boolean | null
  avatarMedia?: Picture
  logoMedia?: Picture
  darkLogoMedia?: Picture
}

interface User {
  __typename: 'User'
  id?: string | null
  name?: string | null
  username?: string | null
  isVerified?: boolean | null
  profilePictureMedia?: Picture
}

interface Story {
  __typename: 'Story'
  publisher?: Publisher | null
  author?: User | null
}

interface Props {
  data: Story | User | Publisher
  storyId?: string
  /** Whether the story belongs to a premium collection. */
  isLorvantaPlus?: boolean
  canNavigate?: boolean
  avatarSize?: AvatarSize
}

/**
 * The author or publisher of a page: a publisher's logo, or a picture with a name. For a story of a premium collection
 * it is the logo of Lorvanta Plus.
 */
export function AuthorHeaderView({ canNavigate = true, avatarSize = 'small', ...props }: Props) {
  const { data, storyId, isLorvantaPlus = false } = props
  const profile = data.__typename === 'Story' ? (data.publisher ?? data.author) : data
  const { trackEvent } = useTracking({
    page: PageTypes.DETAIL_STORY,
    articleId: storyId,
    context: {
      profile_type: profile?.__typename === 'Publisher' ? 'publisher' : 'user',
      profile_id: profile?.id,
    },
  })
  const trackClick = () => trackEvent({ name: EventTypes.CLICK_PROFILE })
  if (isLorvantaPlus) return <PremiumHeader onLeave={canNavigate ? trackClick : undefined} />
  if (!profile) return null
  if (profile.__typename === 'Publisher' && profile.logoMedia && profile.darkLogoMedia) {
    return <LogoHeader publisher={profile} onLeave={canNavigate ? trackClick : undefined} />
  }
  return (
    <NameHeader
      profile={profile}
      size={avatarSize}
      onLeave={canNavigate ? trackClick : undefined}
    />
  )
}

interface LeavingProps {
  /** Called when a press on the header opens another page. Undefined if the header isn't a link. */
  onLeave?: () => void
}

function PremiumHeader({ onLeave }: LeavingProps) {
  const { getUrl, toCDN } = useUikit()
  const navigation = useNavigation()
  const logo = getUrl('assets/logos/lorvantaplus-logo-2022.png')
  return (
    <Pressing
      onLeave={onLeave}
      open={() => openNestedScreen(navigation, 'Tab', { screen: 'CollectionCatalogue' })}
    >
      <CachedImage
        uri={toCDN(logo, 'best', 320, [4, 1])}
        style={{ width: 220, height: 36 }}
        contentFit="contain"
        accessibilityLabel="header-lorvantaplus"
      />
    </Pressing>
  )
}

function LogoHeader({ publisher, onLeave }: LeavingProps & { publisher: Publisher }) {
  const { toCDN } = useUikit()
  const { type } = useTheme()
  const navigation = useNavigation()
  const logo = type === 'dark' ? publisher.darkLogoMedia : publisher.logoMedia
  return (
    <Pressing
      label={publisher.name ?? undefined}
      onLeave={onLeave}
      open={() => navigation.navigate('Profile', { author: publisher.slug ?? '' })}
    >
      <Image
        background={toCDN(logo?.externalURL, 'best', 320, [4, 1])}
        width={168}
        height={42}
        objectFit="contain"
      />
    </Pressing>
  )
}

function Pressing({
  onLeave,
  open,
  label,
  children,
}: LeavingProps & { open: () => void; label?: string; children: React.ReactNode }) {
  const press = () => {
    onLeave?.()
    open()
  }
  return (
    <View width="100%" flexDirection="row" flexAlignItems="center">
      {onLeave ? (
        <TouchableOpacity accessibilityLabel={label} onPress={press}>
          {children}
        </TouchableOpacity>
      ) : (
        children
      )}
    </View>
  )
}

function NameHeader({
  profile,
  size,
  onLeave,
}: LeavingProps & { profile: Publisher | User; size: AvatarSize }) {
  const { toCDN } = useUikit()
  const isPublisher = profile.__typename === 'Publisher'
  const slug = isPublisher ? profile.slug : profile.username
  const picture = isPublisher ? profile.avatarMedia : profile.profilePictureMedia
  const name = profile.name ?? ''
  return (
    <AvatarHeader
      to={onLeave && `/${slug}`}
      onNavigateTo={onLeave}
      infoSingleLine
      nameSingleLine
      alignContentToCenter
      badgePosition="after-name"
      image={
        <Avatar
          bordered
          square={isPublisher}
          qaTag={`Header-avatar-${name}`}
          src={picture?.externalURL && toCDN(picture.externalURL, 'best', 320, [1, 1])}
          name={name}
          size={size}
        />
      }
      name={
        <Text fontWeight="medium" qaTag={`Header-${name}`}>
          {name}
        </Text>
      }
      badge={
        profile.isVerified && (
          <View marginLeft={6}>
            <Icon name="verified-green" size="micro" />
          </View>
        )
      }
    />
  )
}

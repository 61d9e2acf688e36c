import { Icon } from '../primitives/Icon'
import type { Ratio } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { useUikit } from '../primitives/UikitContext'
import { View } from '../primitives/View'
import { ProfileHeaderActions } from './ProfileHeaderActions'
import { ProfileHeaderLinks } from './ProfileHeaderLinks'
import { ProfileNotice } from './ProfileNotice'
import type { ProfileHeaderData, ProfileHeaderProps, ProfileType } from './profileHeaderTypes'
import { Thumbnail } from './Thumbnail'

/** The top of a profile page. */
export function ProfileHeader({ type, data, url, actions }: ProfileHeaderProps) {
  const isInactive = data.status === 'inactive' || data.status === 'banned'
  return (
    <View width="100%" flexDirection="column" overflow="hidden">
      <View backgroundColorScheme="placeholder">
        <Picture imageUrl={data.coverImageURL} width={640} ratio={[4, 3]} qaTag="cover" />
      </View>
      <View
        flexDirection="column"
        flexAlignItems="center"
        flexGap={20}
        padding={[0, 20, 40, 20]}
        backgroundColorScheme="primary"
      >
        <Portrait type={type} imageUrl={data.avatarImageURL} />
        <View flexDirection="column" flexAlignItems="center" flexGap={8}>
          <Text size="large" fontWeight="bold" textAlign="center" qaTag="profile-name">
            {data.name}
            {/* Inside the `Text`, so that the icon follows the last word of a name with two lines. */}
            {data.isVerified && '\u00A0'}
            {data.isVerified && <Icon name="check-fill" size="x-small" />}
          </Text>
          {isInactive ? <ProfileNotice /> : <Biography type={type} data={data} />}
        </View>
        {!isInactive && (
          <>
            <ProfileHeaderLinks type={type} stats={data.stats} url={url} />
            <ProfileHeaderActions type={type} actions={actions} />
          </>
        )}
      </View>
    </View>
  )
}

/** The profile's picture. Its upper half lies on the cover. */
function Portrait({ type, imageUrl }: { type: ProfileType; imageUrl?: string | null }) {
  const { scheme } = useTheme()
  const isPublisher = type === 'publisher'
  const frame = isPublisher ? scheme.separator : 'white'
  return (
    <View
      width={80}
      height={80}
      zIndex={1}
      borderWidth={1}
      borderColor={frame}
      backgroundColor={frame}
      borderRadius={isPublisher ? 6 : 40}
      style={{ marginTop: -40 }}
    >
      <Picture imageUrl={imageUrl} width={80} ratio={[1, 1]} qaTag="profile-picture" />
    </View>
  )
}

interface PictureProps {
  imageUrl?: string | null
  width: number
  ratio: Ratio
  qaTag: string
}

/** Shows a GIF as a still picture. */
function Picture({ imageUrl, width, ratio, qaTag }: PictureProps) {
  const { toCDN } = useUikit()
  const still = toCDN(imageUrl, 'good', width, ratio).replace('.gif', '.jpg')
  return <Thumbnail src={still} aspectRatio={ratio} qaTag={qaTag} />
}

function Biography({ type, data }: { type: ProfileType; data: ProfileHeaderData }) {
  return (
    <>
      {type === 'publisher' && data.companyName ? (
        <Text textAlign="center">{data.companyName}</Text>
      ) : null}
      {data.caption ? (
        <Text size="small" colorScheme="placeholder" textAlign="center" qaTag="biography">
          {data.caption}
        </Text>
      ) : null}
    </>
  )
}

import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { TouchMargin } from '../../core/primitives/TouchMargin'
import { View } from '../../core/primitives/View'
import { getPlatformURL } from './getPlatformURL'
import type { HeaderProfile } from './profileTypes'

interface Props {
  profile: HeaderProfile
  placeholder: boolean
  toFollowing?: string
  toFollower?: string
}

export function ProfileDetails({ profile, placeholder, toFollowing, toFollower }: Props) {
  const { caption, isPublisher, info } = profile
  const { companyName, additionalLink, followCount, followerCount } = info
  return (
    <View flexDirection="column" flexAlignItems="center">
      {companyName ? (
        <View marginY={8}>
          <Text textAlign="center" placeholder={placeholder}>
            {companyName}
          </Text>
        </View>
      ) : null}
      {caption ? (
        <View marginTop={8}>
          <Text
            size="small"
            colorScheme="secondary"
            textAlign="center"
            qaTag="biography"
            placeholder={placeholder}
          >
            {caption}
          </Text>
        </View>
      ) : null}
      {additionalLink?.text ? (
        <View marginTop={8}>
          <LabelLink
            to={additionalLink.to}
            disabled={!additionalLink.to}
            onClick={() => additionalLink.onNavigateTo?.()}
            qaTag="org-info"
          >
            <Text size="small" color="blue" textAlign="center">
              {additionalLink.text}
            </Text>
            <TouchMargin x={8} y={8} />
          </LabelLink>
        </View>
      ) : null}
      <SiteLinks info={info} />
      <View flexDirection="row" flexWrap="wrap" flexJustifyContent="center" marginTop={16}>
        {!isPublisher && (
          <>
            <Count
              count={followCount}
              label="Mengikuti"
              to={toFollowing}
              qaTag="btn-following"
              placeholder={placeholder}
            />
            <Text size="small" colorScheme="secondary" placeholder={placeholder}>
              {'\u00A0·\u00A0'}
            </Text>
          </>
        )}
        <Count
          count={followerCount}
          label="Pengikut"
          to={toFollower}
          qaTag="btn-follower"
          placeholder={placeholder}
        />
      </View>
    </View>
  )
}

function SiteLinks({ info: { website, socialMedia } }: Pick<HeaderProfile, 'info'>) {
  const sites = [
    ['circle-globe-link', website],
    ['sosmed-facebook-circle', socialMedia?.facebook],
    ['sosmed-twitter-circle', socialMedia?.twitter],
    ['sosmed-instagram-circle', socialMedia?.instagram],
  ] as const
  if (!sites.some(([, address]) => address)) return null
  return (
    <View flexDirection="row" marginTop={16}>
      {sites.map(
        ([icon, address]) =>
          address && (
            <View key={icon} marginX={12}>
              <LabelLink label={address} to={getPlatformURL(address)}>
                <Icon
                  name={icon}
                  tintColor={icon === 'circle-globe-link' ? 'primary' : undefined}
                />
                <TouchMargin x={10} y={8} />
              </LabelLink>
            </View>
          ),
      )}
    </View>
  )
}

interface CountProps {
  /** Shown as "–" if it is missing, for example while it is loading. */
  count?: number | null
  label: string
  to?: string
  qaTag: string
  placeholder: boolean
}

const Count = ({ count, label, to, qaTag, placeholder }: CountProps) => (
  <LabelLink to={to} disabled={!to} qaTag={qaTag} aria-hidden={placeholder}>
    <Text size="small" placeholder={placeholder}>
      <Text size="small" fontWeight="medium" placeholder={placeholder}>
        {String(count ?? '–')}
      </Text>
      {`\u00A0${label}`}
    </Text>
    <TouchMargin x={4} y={8} />
  </LabelLink>
)

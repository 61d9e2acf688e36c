import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { BaseButton } from './BaseButton'
import type { ProfileHeaderData, ProfileHeaderProps, ProfileLink } from './profileHeaderTypes'

const externalLinks = [
  { name: 'website', icon: 'website-colorful' },
  { name: 'facebook', icon: 'facebook-colorful' },
  { name: 'x', icon: 'x-colorful' },
  { name: 'instagram', icon: 'instagram-colorful' },
] as const

interface ProfileHeaderLinksProps extends Pick<ProfileHeaderProps, 'type' | 'url'> {
  stats: ProfileHeaderData['stats']
}

/**
 * The number of followers. A user also has the number of followed profiles, and a publisher has links to a website and
 * social media.
 */
export function ProfileHeaderLinks({ type, stats, url }: ProfileHeaderLinksProps) {
  const isPublisher = type === 'publisher'
  return (
    <>
      <View flexDirection="row" flexWrap="wrap" width="100%" flexGap={8} {...centred}>
        <Count link={url?.followerPage} count={stats?.followerCount} unit="Pengikut" />
        {!isPublisher && (
          <>
            <Text>·</Text>
            <Count link={url?.followingPage} count={stats?.followCount} unit="Mengikuti" />
          </>
        )}
      </View>
      {isPublisher && (
        <View flexDirection="row" width="100%" flexGap={24} {...centred}>
          {externalLinks.map(({ name, icon }) => {
            const link = url?.[name]
            return (
              Boolean(link?.to) && (
                <BaseButton key={name} {...link} accessibilityLabel={name}>
                  <Icon name={icon} />
                  <TouchMargin x={12} y={10} />
                </BaseButton>
              )
            )
          })}
        </View>
      )}
    </>
  )
}

function Count({ link, count, unit }: { link?: ProfileLink; count?: number | null; unit: string }) {
  return (
    <BaseButton to={link?.to ?? '/'} onClick={link?.onClick} disabled={link?.disabled}>
      <View flexDirection="row">
        <Text size="small" fontWeight="bold">
          {count ?? '–'}{' '}
        </Text>
        <Text size="small">{unit}</Text>
      </View>
      <TouchMargin x={4} y={10} />
    </BaseButton>
  )
}

const centred = { flexAlignItems: 'center', flexJustifyContent: 'center' } as const

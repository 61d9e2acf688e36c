import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { FollowHandler } from '@/features/sharing/FollowHandler'
import { useTranslation } from '@/shell/texts'
import { EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Avatar, AvatarGroup, AvatarHeader, Button, Icon, Text, TouchMargin, View } from '@/uikit'

export interface Contributor {
  id: string
  name: string | null
  username: string | null
  profilePicture: string
  role: 'Writer' | 'Reporter' | 'Editor'
  /** Whether this is the current user, who can't follow themselves. */
  isSelf: boolean
  isVerified: boolean
}

/** The pictures of the people who made a story. A press expands them to a list. */
export function StoryContributors({ contributors }: { contributors: readonly Contributor[] }) {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <TouchMargin x={0} y={10} />
        <View flexDirection="row" flexAlignItems="center" flexJustifyContent="space-between">
          <View marginLeft={12}>
            <AvatarGroup>
              {contributors.map(({ id, role, profilePicture, name }, index) => (
                <Avatar
                  key={role + id}
                  size="mini"
                  bordered
                  src={profilePicture}
                  name={name}
                  qaTag={`editor-avatar-${index}`}
                />
              ))}
            </AvatarGroup>
          </View>
          <View flexDirection="row" flexAlignItems="center" style={{ gap: 4 }}>
            <Text size="small" colorScheme="secondary">
              {t('story:editor-team', 'Tim Editor')}
            </Text>
            <Icon
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size="x-small"
              tintColor="secondary"
            />
          </View>
        </View>
      </TouchableOpacity>
      {isOpen &&
        contributors.map((contributor, index) => (
          <ContributorRow
            key={contributor.role + contributor.id}
            contributor={contributor}
            qaTag={`user-list-${index}`}
          />
        ))}
    </View>
  )
}

function ContributorRow({ contributor, qaTag }: { contributor: Contributor; qaTag: string }) {
  const { id, name, username, profilePicture, role, isSelf, isVerified } = contributor
  const { trackEvent } = useTracking()
  const context = { profile_type: ProfileTypes.USER, profile_id: id }
  return (
    <View flexDirection="row" flexAlignItems="center" marginTop={12} qaTag={qaTag}>
      <View flex={1}>
        <AvatarHeader
          image={<Avatar size="medium" src={profilePicture} name={name} qaTag="editor-profpict" />}
          name={
            <Text size="small" fontWeight="medium" qaTag="editor-name">
              {name}
            </Text>
          }
          description={
            <Text size="micro" colorScheme="secondary" qaTag="editor-role">
              {role}
            </Text>
          }
          badge={
            isVerified ? (
              <Icon name="verified-green" size="micro" style={{ marginLeft: 4 }} />
            ) : undefined
          }
          badgePosition="after-name"
          nameSingleLine
          alignContentToCenter
          to={`/${username}`}
          onNavigateTo={() => trackEvent({ name: EventTypes.CLICK_PROFILE, context })}
        />
      </View>
      {!isSelf && <FollowButton userID={id} context={context} />}
    </View>
  )
}

function FollowButton({ userID, context }: { userID: string; context: Record<string, unknown> }) {
  const { t } = useTranslation()
  const { trackEvent } = useTracking()
  return (
    <FollowHandler objectID={userID} objectType="USER">
      {(toggleFollow, isFollowing, loading) => (
        <Button
          size="small"
          variant={isFollowing ? 'default' : 'primary'}
          disabled={loading}
          qaTag="btn-follow"
          onClick={() => {
            const { CLICK_FOLLOW_PROFILE, CLICK_UNFOLLOW_PROFILE } = EventTypes
            trackEvent({
              name: isFollowing ? CLICK_UNFOLLOW_PROFILE : CLICK_FOLLOW_PROFILE,
              context,
            })
            toggleFollow().catch(() => {})
          }}
        >
          {loading
            ? `${t('common:load', 'Memuat')}...`
            : isFollowing
              ? t('common:followed', 'Diikuti')
              : t('common:follow', 'Ikuti')}
        </Button>
      )}
    </FollowHandler>
  )
}

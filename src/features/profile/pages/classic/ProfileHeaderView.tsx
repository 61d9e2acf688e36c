import { type ReactNode, useRef, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import type { Publisher, User } from '@/core/data/types'
import { useBlockUsers } from '@/features/comments/useBlockUsers'
import { FollowHandler } from '@/features/sharing/FollowHandler'
import { useFindCountFollowerByObjectIDAndObjectTypeQuery } from '@/features/sharing/operations/FindCountFollowerByObjectIDAndObjectTypeQuery'
import type { Followed } from '@/features/sharing/updateFollowingStatusCache'
import { useStackNavigation } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { Button, ModalCard, ProfileHeader, Separator, Text, View } from '@/uikit'
import { getProfileData } from '../../classic/getProfileData'
import { useFindCountFollowedByUserIDAndObjectTypeQuery } from '../../operations/FindCountFollowedByUserIDAndObjectTypeQuery'

interface Props {
  userData: User | null
  publisherData: Publisher | null
  slug: string
  isSelf: boolean
  isBlocked: boolean
}

const placeholderConfig = new Set(['PLACEHOLDER', 'WIDER RATIO COVER'])
const config = new Set(['WIDER RATIO COVER'])

const spinner = <ActivityIndicator size={24} />

const Action = ({ children }: { children: ReactNode }) => <View marginY={16}>{children}</View>

export const ProfileHeaderPlaceholder = (props: Pick<Props, 'userData' | 'publisherData'>) => (
  <ProfileHeader
    config={placeholderConfig}
    profile={getProfileData(props.userData, props.publisherData)}
    action={<Action>{spinner}</Action>}
  />
)

/** The header of a profile in the classic interface. */
export function ProfileHeaderView(props: Props) {
  const id = (props.publisherData ?? props.userData)?.id
  const profile_type = props.publisherData ? ProfileTypes.PUBLISHER : ProfileTypes.USER
  return (
    <Track
      part={{ card: CardTypes.SUB_HEADER, context: { profile_id: id, profile_type, source: id } }}
    >
      <ProfileHeaderWrapper {...props} />
      {!props.isBlocked && <Separator />}
    </Track>
  )
}

function ProfileHeaderWrapper({ userData, publisherData, slug, isSelf, isBlocked }: Props) {
  const { trackEvent } = useTracking()
  const id = (publisherData ?? userData)?.id ?? ''
  const object = { objectID: id, objectType: userData ? 'USER' : 'PUBLISHER' } as const
  const following = useFindCountFollowedByUserIDAndObjectTypeQuery({
    variables: { userID: id, objectType: 'USER' },
    fetchPolicy: 'cache-and-network',
    skip: !userData,
  })
  const followers = useFindCountFollowerByObjectIDAndObjectTypeQuery({
    variables: object,
    fetchPolicy: 'cache-and-network',
  })
  const profile = getProfileData(userData, publisherData, {
    following: following.data?.FindCountFollowedByUserIDAndObjectType,
    follower: followers.data?.FindCountFollowerByObjectIDAndObjectType,
  })
  const { event, ...link } = publisherData
    ? {
        text: 'Informasi Redaksi',
        to: `/${slug}/organisation-info`,
        event: EventTypes.CLICK_DETAIL_INFORMATION,
      }
    : { text: 'Laporkan Pengguna', to: `/report/user/${slug}`, event: EventTypes.CLICK_REPORT_USER }
  const additionalLink = isSelf
    ? undefined
    : { ...link, onNavigateTo: () => trackEvent({ name: event }) }

  function getActionButton() {
    if (isSelf) return <EditButton />
    return isBlocked ? <UnblockButton userID={id} /> : <FollowButton {...object} />
  }
  return (
    <ProfileHeader
      config={config}
      profile={{ ...profile, info: { ...profile.info, additionalLink } }}
      toFollower={`/${slug}/follower`}
      toFollowing={`/${slug}/following`}
      action={<Action>{getActionButton()}</Action>}
    />
  )
}

function EditButton() {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking()
  const goToEditProfilePage = () => {
    trackEvent({ name: EventTypes.CLICK_EDIT_PROFILE })
    navigation.navigate('ProfileEdit')
  }
  return (
    <Button
      qaTag="btn-setting"
      variant="line"
      icon="edit"
      size="small"
      onClick={goToEditProfilePage}
    >
      {t('common:change-profile', 'Ubah Profil')}
    </Button>
  )
}

function FollowButton(object: Followed) {
  const { trackEvent } = useTracking()
  return (
    <FollowHandler {...object}>
      {(toggleFollow, isFollowed, loading) =>
        loading ? (
          spinner
        ) : (
          <Button
            qaTag="btn-follow"
            size="small"
            variant={isFollowed ? 'default' : 'primary'}
            onClick={() => {
              const { CLICK_UNFOLLOW_PROFILE, CLICK_FOLLOW_PROFILE } = EventTypes
              trackEvent({ name: isFollowed ? CLICK_UNFOLLOW_PROFILE : CLICK_FOLLOW_PROFILE })
              // `FollowHandler` shows the error.
              toggleFollow().catch(() => {})
            }}
          >
            {isFollowed ? t('common:followed', 'Diikuti') : t('common:follow', 'Ikuti')}
          </Button>
        )
      }
    </FollowHandler>
  )
}

/** The button and its dialog unmount once the user is unblocked. If the request fails, both stay. */
function UnblockButton({ userID }: { userID: string }) {
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const { unBlockUser } = useBlockUsers({ userID })
  const [isConfirming, setIsConfirming] = useState(false)
  const [isSending, setIsSending] = useState(false)
  const [failure, setFailure] = useState('')
  const wasClosed = useRef(false)
  const toggleShowUnblockConfirmation = () => {
    wasClosed.current = isConfirming
    setIsConfirming(!isConfirming)
    setFailure('')
  }
  const unblock = async () => {
    trackEvent({ name: EventTypes.CLICK_UNBLOCK_USER, card: CardTypes.POPUP })
    setIsSending(true)
    const notice = await unBlockUser()
    setIsSending(false)
    // A banner would be hidden behind the dialog.
    if (notice?.variant === 'danger' && !wasClosed.current) return setFailure(notice.message)
    setIsConfirming(false)
    if (notice) triggerAlert({ ...notice, position: 'sticky' })
  }
  return (
    <>
      <Button
        qaTag="btn-unblock"
        size="small"
        variant="primary"
        onClick={toggleShowUnblockConfirmation}
      >
        {t('common:unblock', 'Buka Blokir')}
      </Button>
      {isConfirming && (
        <ModalCard
          width="90%"
          height="auto"
          title="Konfirmasi"
          onClose={toggleShowUnblockConfirmation}
          actions={{
            cancel: { text: 'Batal', onClick: toggleShowUnblockConfirmation },
            proceed: { text: 'Ya', onClick: unblock, disabled: isSending },
          }}
        >
          <View marginTop={20}>
            <Text>Apakah kamu yakin akan membuka blokir pengguna ini?</Text>
            {failure !== '' && (
              <Text size="small" color="red">
                {failure}
              </Text>
            )}
          </View>
        </ModalCard>
      )}
    </>
  )
}

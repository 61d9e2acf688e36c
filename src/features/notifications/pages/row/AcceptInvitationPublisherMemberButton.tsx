import { useFragment } from '@apollo/client/react'
import { useState } from 'react'
import { type DataError, isNotFound } from '@/core/data/errors'
import { lazyHook, mutationHook } from '@/core/data/queryHooks'
import type { Notification, PublisherUserInvitation } from '@/core/data/types'
import { AccountServiceRejection } from '@/features/account/login/accountService'
import { useSendOnce } from '@/features/account/login/useSendOnce'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import type { Tracking } from '@/tracking/layer'
import { Button, Text } from '@/uikit'
import { ModalAcceptInvitationPublisher } from '../../ModalAcceptInvitationPublisher'
import { mapPublisherMembershipStatus } from '../../mapPublisherMembershipStatus'
import ConfirmPublisherUserByInvitationIDMutation from '../../operations/ConfirmPublisherUserByInvitationIDMutation'
import IsPublisherUserInvitationValidByIDQuery from '../../operations/IsPublisherUserInvitationValidByIDQuery'
import { publisherUserInvitationFragment } from '../../operations/notificationFragments'
import { generateNotificationType } from './NotificationTracking'

interface Props {
  notification: Notification
  invitation: PublisherUserInvitation
  tracking: Tracking
}

const useValidity = lazyHook(IsPublisherUserInvitationValidByIDQuery)
const useConfirm = mutationHook(ConfirmPublisherUserByInvitationIDMutation)

/** Has state for one invitation, so it needs a `key` in a recycling list. */
export function AcceptInvitationPublisherMemberButton(props: Props) {
  const { notification, invitation, tracking } = props
  const { id, level, publisherObject: publisher } = invitation
  const { triggerAlert } = useAlert()
  const [isConfirming, setIsConfirming] = useState(false)
  const [isInvalid, setInvalid] = useState(false)
  const [checkValidity, validity] = useValidity({ fetchPolicy: 'no-cache', errorPolicy: 'all' })
  const [confirm, { client }] = useConfirm()
  const { sendOnce, isSending } = useSendOnce()

  const record = {
    fragment: publisherUserInvitationFragment,
    fragmentName: 'PublisherUserInvitation',
  }
  // Read from the cache, because the memoized row doesn't re-render when the invitation changes.
  const cached = useFragment<PublisherUserInvitation>({ ...record, from: invitation })
  const isPending = (cached.data.statusJoin ?? invitation.statusJoin)?.toUpperCase() !== 'CONFIRMED'

  const showFailure = () =>
    triggerAlert({
      message: t(
        'notification:error-invitation',
        'Terjadi kesalahan atau undangan sudah tidak berlaku',
      ),
      variant: 'danger',
      position: 'sticky',
    })

  async function check() {
    if (isConfirming || validity.loading) return
    const { data, error } = await checkValidity({ variables: { id } })
    if (data?.IsPublisherUserInvitationValidByID) {
      setIsConfirming(true)
      tracking.trackEvent({
        name: EventTypes.CLICK_INVITATION,
        context: {
          card_name: CardNames.NOTIFICATION_CARD,
          profile_type: ProfileTypes.PREMIUM_PUBLISHER,
          profile_id: publisher?.id,
          notification_id: notification.id,
          notification_type: generateNotificationType(notification),
          tab: 'aktivitas',
        },
      })
    } else if (error?.name !== 'AbortError') {
      showFailure()
      // The invitation may have been accepted already, on another device or by a request whose response was lost.
      setInvalid(!error || error.message.includes('not found'))
    }
  }

  function onConfirmed() {
    setIsConfirming(false)
    triggerAlert({
      message: t('notification:user-success-joined-to-the-publisher', {
        defaultValue: 'Anda berhasil terdaftar sebagai {{type}}',
        type: mapPublisherMembershipStatus(level, t),
      }),
      variant: 'success',
      position: 'sticky',
    })
    tracking.trackEvent({
      name: EventTypes.CLICK_ACCEPT_INVITATION,
      card: CardTypes.POPUP,
      context: { card_name: CardNames.CONFIRMATION },
    })
    client.writeFragment({
      ...record,
      id: `PublisherUserInvitation:${id}`,
      data: { ...invitation, statusJoin: 'CONFIRMED' },
    })
  }

  function onFailure({ graphQLErrors }: DataError) {
    showFailure()
    const message = graphQLErrors?.[0]?.extensions?.message
    // Without a message from the server the dialog stays open for another attempt.
    if (typeof message !== 'string') return
    setIsConfirming(false)
    setInvalid(!message.includes('not found'))
  }

  const send = async () => {
    const { data } = await confirm({ variables: { invitationID: id } })
    if (!data?.ConfirmPublisherUserByInvitationID) throw new AccountServiceRejection(200)
  }
  const isUsed = async () => {
    const { data, error } = await checkValidity({ variables: { id } })
    return data?.IsPublisherUserInvitationValidByID === false || isNotFound(error)
  }
  const accept = () => sendOnce(send, isUsed).then(onConfirmed, onFailure)

  const label = isPending ? t('common:accept', 'Terima') : t('common:accepted', 'Diterima')
  return (
    <>
      <Button
        size="small"
        variant="primary"
        qaTag="btn-confirm-invitation-publisher"
        disabled={!isPending || isSending || isInvalid}
        onClick={check}
      >
        <Text size="small" fontWeight="bold" color="white">
          {isSending ? t('common:loading-2', 'Loading') : label}
        </Text>
      </Button>
      {isConfirming && (
        <ModalAcceptInvitationPublisher
          invitationData={{ publisher: publisher?.name, type: level }}
          loading={isSending}
          onClose={() => setIsConfirming(false)}
          onConfirm={accept}
        />
      )}
    </>
  )
}

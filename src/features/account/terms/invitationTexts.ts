import type { PublisherUserLevel } from '@/core/data/schemaTypes'
import { mapPublisherMembershipStatus } from '@/features/notifications/mapPublisherMembershipStatus'
import { t } from '@/shell/texts'

export const invitationFailure = t(
  'notification:error-invitation',
  'Terjadi kesalahan atau undangan sudah tidak berlaku',
)

export const getJoinedMessage = (level: PublisherUserLevel) =>
  t('notification:user-success-joined-to-the-publisher', {
    type: mapPublisherMembershipStatus(level, t),
    defaultValue: 'Kamu berhasil terdaftar sebagai {{type}}',
  })

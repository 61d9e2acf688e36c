import { ActivityIndicator } from 'react-native'
import type { DeleteReasonType } from '@/core/data/schemaTypes'
import { getString } from '@/core/data/store'
import type { CurrentUser } from '@/core/data/types'
import { queryCurrentUser } from '@/core/records/succeedIfSaved'
import { useSignOut } from '@/features/profile/useSignOut'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { useInlineAlert } from '@/shell/alerts/useInlineAlert'
import { t } from '@/shell/texts'
import { Avatar, AvatarHeader, colors, Icon, ModalCard, Space, Text, useUikit } from '@/uikit'
import { AccountServiceRejection } from '../../login/accountService'
import { useSendOnce } from '../../login/useSendOnce'
import { useDeleteMyAccountMutation } from '../../operations/DeleteMyAccountMutation'
import { useAlertModal } from '../AlertModalProvider'
import { UNAUTHORIZED } from '../savePassword'

interface Props {
  user: CurrentUser
  reason?: DeleteReasonType
  remarks?: string
  token: string
  onClose: () => void
}

/** The last confirmation, which deletes the account. */
export function DeleteAccountVerificationModal({ user, reason, remarks, token, onClose }: Props) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const signOut = useSignOut()
  const { triggerAlertModal } = useAlertModal()
  const { triggerAlert, banner } = useInlineAlert()
  const [deleteAccount, { client }] = useDeleteMyAccountMutation({ fetchPolicy: 'no-cache' })
  const { sendOnce, isSending } = useSendOnce()

  const send = async () => {
    if (!reason) throw new Error('No reason was chosen')
    // The session can have ended unnoticed. If the deletion then failed, `isGone` would take the account for deleted.
    const isSignedIn = await queryCurrentUser(client).catch(() => null)
    if (!isSignedIn) throw new AccountServiceRejection(UNAUTHORIZED)
    const variables = { reason, remarks, otpVerificationToken: token }
    const { data } = await deleteAccount({ variables })
    if (!data?.DeleteMyAccount) throw new AccountServiceRejection(200)
  }
  /** Whether the account was deleted. The server ends the session of a deleted account. */
  const isGone = async () => !(await queryCurrentUser(client)) && !getString('access_token')

  const confirm = async () => {
    const isDeleted = await sendOnce(send, isGone).then(
      () => true,
      () => false,
    )
    if (!isDeleted) {
      return triggerAlert({ message: 'Gagal melakukan proses hapus akun', variant: 'danger' })
    }
    onClose()
    navigateAfterResponse(goToHomeAction)
    triggerAlertModal({
      title: 'Berhasil Hapus Akun',
      text: 'Kamu dapat menggunakan email, nomor handphone, atau media sosial yang digunakan pada akun yang dihapus ini untuk melakukan pembuatan akun baru di lorvanta.',
      height: 'auto',
    })
    signOut()
  }

  return (
    <ModalCard
      title={t('common:delete-account', 'Hapus Akun')}
      height="auto"
      width="90%"
      // A deletion can't be cancelled once it is sent, and its error is shown in this modal.
      onClose={isSending ? undefined : onClose}
      actions={{
        cancel: { text: 'Batal', disabled: isSending, onClick: onClose },
        proceed: {
          text: isSending ? <ActivityIndicator color={colors.white} /> : 'Ya, Hapus Akun',
          disabled: isSending,
          onClick: confirm,
        },
      }}
    >
      <Space direction="vertical" size={16} width="100%" paddingBottom={8}>
        {banner}
        <Text>
          Menghapus akun akan menyebabkan semua histori termasuk profil, konten, keterbacaan dan
          komentar akan hilang dari lorvanta. Proses hapus akun akan memakan waktu beberapa saat.
        </Text>
        <Text>Apakah kamu yakin akan menghapus akun ini?</Text>
        <Account user={user} />
      </Space>
    </ModalCard>
  )
}

function Account({ user }: { user: CurrentUser }) {
  const { toCDN } = useUikit()
  const picture = user.profilePictureMedia?.externalURL
  return (
    <AvatarHeader
      image={<Avatar size="medium" name={user.name} src={picture && toCDN(picture, 'best', 320)} />}
      name={
        <Text size="small" fontWeight="bold">
          {user.name}
        </Text>
      }
      description={
        <Text size="small" colorScheme="secondary">
          {user.email}
        </Text>
      }
      badge={user.isVerified ? <Icon name="verified-green" size="x-small" /> : undefined}
      badgePosition="after-name"
    />
  )
}

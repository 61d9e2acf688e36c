import { useState } from 'react'
import { Pressable } from 'react-native'
import type { DeleteReasonType } from '@/core/data/schemaTypes'
import { RouteActions, useStackNavigation } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { t } from '@/shell/texts'
import { FormInput, Radio, Separator, Space, Text, View } from '@/uikit'
import { ButtonPair } from '../../ButtonPair'
import { FormWrapper } from '../../login/FormWrapper'
import { generalFailure } from '../../login/failureText'
import { useStickyAlert } from '../../login/useStickyAlert'
import { useSendAccountDeletionVerificationEmailMutation } from '../../operations/SendAccountDeletionVerificationEmailMutation'
import { DeletionInformation } from './DeletionInformation'

const reasons: [DeleteReasonType, string][] = [
  ['HAS_ANOTHER_ACCOUNT', 'Saya memiliki akun lain di lorvanta'],
  ['DIFFICULTY_ON_USING_THE_SERVICE', 'Saya tidak mengerti bagaimana menggunakan lorvanta'],
  ['INSECURITY', 'Saya tidak merasa aman di lorvanta'],
  ['DIGITAL_FOOTPRINT_REMOVAL', 'Saya tidak ingin ada jejak digital di lorvanta'],
  ['TOO_MANY_NEWSLETTERS', 'Saya mendapatkan banyak email dan undangan'],
  ['HAS_ANOTHER_PLATFORM_IN_MIND', 'Saya menggunakan platform menulis lain'],
  ['OTHERS', 'Alasan lainnya'],
]

const MAX_REASON_LENGTH = 160

export function DeleteReasonForm() {
  const navigation = useStackNavigation()
  const alert = useStickyAlert()
  const navigateAfterResponse = useNavigateAfterResponse()
  const [sendCode, { loading }] = useSendAccountDeletionVerificationEmailMutation()
  const [deleteReason, setDeleteReason] = useState<DeleteReasonType>()
  const [otherReason, setOtherReason] = useState('')
  const [isMissing, setIsMissing] = useState(false)

  const proceed = async () => {
    // The server rejects a deletion without a reason, but only after the verification code has been entered.
    if (!deleteReason) return setIsMissing(true)
    await sendCode().then(
      () =>
        navigateAfterResponse(
          RouteActions.push('UserDeleteAccountVerification', { deleteReason, otherReason }),
        ),
      () => alert.failure(generalFailure),
    )
  }

  return (
    <FormWrapper>
      <Space direction="vertical" size={16}>
        <Text fontWeight="bold">Apakah Kamu yakin akan menghapus akun lorvanta Kamu?</Text>
        <Text>
          Menghapus akun akan menyebabkan semua histori termasuk profil, konten, keterbacaan serta
          komentar akan hilang dan tidak dapat dikembalikan.
        </Text>
        <Text>
          Beberapa informasi dari akun kamu yang sudah ada di website atau platform lain di luar
          lorvanta, mungkin tidak akan mengalami perubahan meskipun kamu telah menyelesaikan proses
          penghapusan akun.
        </Text>
        <DeletionInformation />
        <View style={{ marginHorizontal: -20 }}>
          <Separator />
        </View>
        <Text fontWeight="bold">
          Alasan Menghapus Akun <Text color="red">*</Text>
        </Text>
        {reasons.map(([value, label]) => (
          <Pressable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === deleteReason}
            hitSlop={8}
            style={{ flexDirection: 'row', alignItems: 'center' }}
            onPress={() => setDeleteReason(value)}
          >
            <View aria-hidden>
              <Radio selected={value === deleteReason} />
            </View>
            <View flex={1} marginLeft={12}>
              <Text>{label}</Text>
            </View>
          </Pressable>
        ))}
        {isMissing && !deleteReason && (
          <Text size="small" color="red">
            {t('validation:required', 'Tidak boleh kosong')}
          </Text>
        )}
        {deleteReason === 'OTHERS' && (
          <FormInput
            type="textarea"
            placeholder="Tulis alasan anda"
            maximumCharacter={MAX_REASON_LENGTH}
            inputProps={{
              value: otherReason,
              maxLength: MAX_REASON_LENGTH,
              onChange: setOtherReason,
            }}
          />
        )}
        <ButtonPair
          left={{ children: t('common:cancel', 'Batal'), onClick: () => navigation.goBack() }}
          right={{
            children: t('common:delete-account', 'Hapus Akun'),
            disabled: loading,
            onClick: proceed,
          }}
        />
      </Space>
    </FormWrapper>
  )
}

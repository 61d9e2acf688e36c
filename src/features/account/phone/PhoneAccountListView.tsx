import { useEffect, useState } from 'react'
import { LoadingView } from '@/features/feed/LoadingView'
import { t } from '@/shell/texts'
import { Button, ListItem, Radio, Text, useTheme, View } from '@/uikit'
import { PhoneAccountConfirmModal } from './PhoneAccountConfirmModal'
import type { PhoneAccount } from './phoneAccounts'

interface Props {
  accounts: PhoneAccount[]
  phoneNumber: string
  loggingIn: boolean
  doPhoneNumberLogin: (userID: string) => Promise<void>
}

/**
 * Lets the reader choose one of the phone number's accounts. If there is only one, the reader is logged in to it on
 * mount.
 */
export function PhoneAccountListView(props: Props) {
  const { accounts, phoneNumber, loggingIn, doPhoneNumberLogin } = props
  const { common } = useTheme()
  const [chosen, setChosen] = useState<PhoneAccount | null>(null)
  const [isConfirming, setIsConfirming] = useState(false)
  const isSingle = accounts.length === 1

  // biome-ignore lint/correctness/useExhaustiveDependencies: only on mount
  useEffect(() => {
    if (isSingle && !loggingIn) doPhoneNumberLogin(accounts[0].id).catch(() => {})
  }, [])

  if (isSingle) return <LoadingView />
  return (
    <View paddingTop={20}>
      <View paddingX={24} marginBottom={20}>
        <Text size="small" textAlign="center" color={common.component.subText}>
          {t('login:phone-number.profile-email.title', {
            phoneNumber,
            defaultValue:
              'Silahkan verifikasi nomor handphone {{phoneNumber}} pada salah satu akun di bawah',
          })}
        </Text>
      </View>
      {accounts.map(account => (
        <ListItem
          key={account.id}
          data={{ title: account.name, subTitle: account.email }}
          rightAddon={<Radio name={account.id} selected={account.id === chosen?.id} />}
          onPress={() => setChosen(account)}
        />
      ))}
      <View marginTop={24} paddingX={24}>
        <Button
          variant="primary"
          block
          qaTag="btn-submit-phone-number-email"
          disabled={!chosen || loggingIn}
          onClick={() => setIsConfirming(true)}
        >
          {loggingIn ? t('common:load', 'Memuat') : 'Pilih'}
        </Button>
      </View>
      {isConfirming && chosen && (
        <PhoneAccountConfirmModal
          account={chosen}
          doPhoneNumberLogin={doPhoneNumberLogin}
          onClose={() => setIsConfirming(false)}
        />
      )}
    </View>
  )
}

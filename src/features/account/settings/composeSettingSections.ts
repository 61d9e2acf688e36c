import type { CurrentUser, UserTermsAndConditionsAgreement } from '@/core/data/types'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { formatDate } from '@/uikit'
import { hasAgreed } from '../terms/hasAgreed'

export interface SettingRow {
  title: string
  subTitle?: string
  to: string
  event?: string
  icon: string
  /**
   * Whether the email or phone number in this row is verified, which a badge shows. Undefined if the row has neither.
   */
  isVerified?: boolean
  needsAttention?: boolean
}

const TERMS_PATH = '/ketentuan-dan-kebijakan-privasi'
const notAdded = t('common:not-added', 'Belum ditambahkan')

/** `now` replaces the date of an agreement if the server sends none. */
export function composeSettingSections(
  user: CurrentUser,
  agreements: readonly UserTermsAndConditionsAgreement[],
  now: number,
): { title: string; rows: SettingRow[] }[] {
  return [
    { title: 'Akun', rows: accountRows(user) },
    { title: 'Konten & Tampilan', rows: displayRows },
    { title: 'Bantuan', rows: [termsRow(user), ...agreements.map(each => downloadRow(each, now))] },
  ]
}

function accountRows(user: CurrentUser): SettingRow[] {
  const password = {
    title: t('common:password', 'Password'),
    subTitle: user.isPasswordSet ? '*******' : notAdded,
    icon: 'lock',
    to: '/profile/settings/password',
    event: EventTypes.CLICK_MANAGE_PASSWORD,
  }
  return [
    {
      title: t('profile:profile-data', 'Data Diri'),
      subTitle: `Kelengkapan profil ${user.profileMeter ?? 0}%`,
      icon: 'profile',
      to: '/profile/edit',
      event: EventTypes.CLICK_EDIT_PROFILE,
    },
    {
      title: t('profile:email', 'Email'),
      ...contact(user.email, user.emailVerified),
      icon: 'mail',
      to: '/profile/settings/email',
      event: EventTypes.CLICK_MANAGE_EMAIL,
    },
    {
      title: t('profile:phone-number', 'Nomor Handphone'),
      ...contact(user.phone, user.phoneVerified),
      icon: 'smartphone-black',
      to: '/profile/settings/phone-number',
      event: EventTypes.CLICK_MANAGE_PHONE,
    },
    ...(user.email ? [password] : []),
    {
      title: t('common:delete-account', 'Hapus Akun'),
      subTitle: 'Akun dan data kamu akan dihapus secara permanen dan tidak dapat dikembalikan.',
      icon: 'trash',
      to: '/profile/settings/delete-account',
    },
  ]
}

const contact = (value?: string | null, isVerified?: boolean | null) =>
  value ? { subTitle: value, isVerified: Boolean(isVerified) } : { subTitle: notAdded }

const displayRows: SettingRow[] = [
  {
    title: t('common:notification', 'Notifikasi'),
    icon: 'notification',
    to: '/notifications/setting',
    event: EventTypes.CLICK_NOTIFICATION_CENTER,
  },
  {
    title: t('common:dark-mode', 'Mode Gelap'),
    icon: 'moon',
    to: '/darkmode-settings',
    event: EventTypes.CLICK_DARK_MODE,
  },
]

const termsRow = (user: CurrentUser): SettingRow => ({
  title: 'Ketentuan dan Kebijakan Privasi',
  subTitle: hasAgreed(user) ? 'Sudah disetujui' : 'Perlu disetujui',
  needsAttention: !hasAgreed(user),
  icon: 'draft',
  to: TERMS_PATH,
  event: EventTypes.CLICK_TNC,
})

function downloadRow(agreement: UserTermsAndConditionsAgreement, now: number): SettingRow {
  const day = (date?: string | null) =>
    formatDate(date || now, 'd MMMM yyyy', { withoutDistance: true })
  return {
    title: `Unduh Kesepakatan Ketentuan dan Kebijakan Privasi ${day(agreement.termsAndConditions?.createdAt)}`,
    subTitle: `Disetujui ${day(agreement.agreedAt)}`,
    icon: 'download',
    to: `${TERMS_PATH}/agreement/${agreement.id}`,
    event: EventTypes.CLICK_DOWNLOAD_TNC,
  }
}

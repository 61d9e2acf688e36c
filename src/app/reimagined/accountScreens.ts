import { paramsOf } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { guestPage, memberPage, oldPage } from './framedPages'

/** The title that the page has set as the parameter `title` of its route, or else the `usual` one. */
const ownTitleOr =
  (usual: string) =>
  ({ route }: { route: { params?: object } }) => {
    const title = paramsOf(route).title
    return { title: typeof title === 'string' ? title : usual }
  }

const codeTitle = { title: t('login:phone-number.otp.header', 'Kode Verifikasi') }
const deletionTitle = { title: t('common:delete-account', 'Hapus Akun') }

/** Screens for the login, the registration and the account's settings. */
export const accountScreens = {
  Login: guestPage(() => import('@/features/account/pages/LoginPage')),
  PhoneNumberLogin: {
    screen: guestPage(() => import('@/features/account/pages/PhoneNumberPage')),
    options: { title: t('login:phone-number.main.header', 'Masukkan Nomor Handphone') },
  },
  PhoneNumberVerifyOtp: {
    screen: guestPage(() => import('@/features/account/pages/PhoneNumberVerifyOtpPage')),
    options: codeTitle,
  },
  PhoneNumberSetting: {
    screen: memberPage(() => import('@/features/account/pages/PhoneNumberPage')),
    options: { title: t('profile:phone-number', 'Nomor Handphone') },
  },
  PhoneNumberSettingVerifyOtp: {
    screen: memberPage(() => import('@/features/account/pages/PhoneNumberVerifyOtpPage')),
    options: codeTitle,
  },
  PhoneNumberRegisterProfile: {
    screen: oldPage(() => import('@/features/account/pages/PhoneNumberRegisterProfilePage')),
    options: { title: t('login:phone-number.profile.header', 'Isi Data Diri') },
  },
  Register: {
    screen: guestPage(() => import('@/features/account/pages/RegisterPage')),
    options: { title: t('common:register', 'Daftar') },
  },
  Verification: {
    screen: guestPage(() => import('@/features/account/pages/VerificationPage')),
    options: { title: 'Verifikasi' },
  },
  ForgotPassword: {
    screen: guestPage(() => import('@/features/account/pages/ForgotPasswordPage')),
    options: { title: 'Lupa Password' },
  },
  ResetPassword: {
    screen: guestPage(() => import('@/features/account/pages/ResetPasswordPage')),
    options: { title: 'Ganti Password' },
  },
  CreatePassword: {
    screen: guestPage(() => import('@/features/account/pages/CreatePasswordPage')),
    options: ownTitleOr('Buat Password'),
  },
  VerifyEmail: {
    screen: oldPage(() => import('@/features/account/pages/VerifyEmailPage')),
    options: ownTitleOr('Tambah Email'),
  },
  UserManageEmail: {
    screen: memberPage(() => import('@/features/account/pages/UserManageEmailPage')),
    options: { title: 'Email' },
  },
  UserManagePassword: {
    screen: memberPage(() => import('@/features/account/pages/UserManagePasswordPage')),
    options: { title: t('common:password', 'Password') },
  },
  UserDeleteAccount: {
    screen: memberPage(() => import('@/features/account/pages/UserDeleteAccountPage')),
    options: deletionTitle,
  },
  UserDeleteAccountVerification: {
    screen: memberPage(() => import('@/features/account/pages/UserDeleteAccountVerificationPage')),
    options: deletionTitle,
  },
}

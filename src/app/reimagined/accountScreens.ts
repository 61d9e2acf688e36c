import { paramsOf } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { guestPage, memberPage, oldPage } from './framedPages'

/** A page that knows better names itself in its route. */
const ownTitleOr =
  (usual: string) =>
  ({ route }: { route: { params?: object } }) => {
    const title = paramsOf(route).title
    return { title: typeof title === 'string' ? title : usual }
  }

const codeTitle = { title: t('login:phone-number.otp.header', 'Kode Verifikasi') }
const deletionTitle = { title: t('common:delete-account', 'Hapus Akun') }

/** Logging in, opening an account and looking after it. */
export const accountScreens = {
  Login: {
    screen: guestPage(() => import('@/features/account/pages/LoginPage')),
    linking: 'login',
  },
  PhoneNumberLogin: {
    screen: guestPage(() => import('@/features/account/pages/PhoneNumberPage')),
    linking: 'login/phone-number',
    options: { title: t('login:phone-number.main.header', 'Masukkan Nomor Handphone') },
  },
  PhoneNumberVerifyOtp: {
    screen: guestPage(() => import('@/features/account/pages/PhoneNumberVerifyOtpPage')),
    linking: 'login/phone-number/:phoneNumber',
    options: codeTitle,
  },
  PhoneNumberSetting: {
    screen: memberPage(() => import('@/features/account/pages/PhoneNumberPage')),
    linking: 'profile/settings/phone-number',
    options: { title: t('profile:phone-number', 'Nomor Handphone') },
  },
  PhoneNumberSettingVerifyOtp: {
    screen: memberPage(() => import('@/features/account/pages/PhoneNumberVerifyOtpPage')),
    linking: 'profile/settings/phone-number/:phoneNumber',
    options: codeTitle,
  },
  PhoneNumberRegisterProfile: {
    screen: oldPage(() => import('@/features/account/pages/PhoneNumberRegisterProfilePage')),
    linking: 'login/phone-number/:phoneNumber/profile',
    options: { title: t('login:phone-number.profile.header', 'Isi Data Diri') },
  },
  Register: {
    screen: guestPage(() => import('@/features/account/pages/RegisterPage')),
    linking: 'register',
    options: { title: t('common:register', 'Daftar') },
  },
  Verification: {
    screen: guestPage(() => import('@/features/account/pages/VerificationPage')),
    linking: 'verification/:type',
    options: { title: 'Verifikasi' },
  },
  ForgotPassword: {
    screen: guestPage(() => import('@/features/account/pages/ForgotPasswordPage')),
    linking: 'forgot-password',
    options: { title: 'Lupa Password' },
  },
  ResetPassword: {
    screen: guestPage(() => import('@/features/account/pages/ResetPasswordPage')),
    linking: 'reset-password',
    options: { title: 'Ganti Password' },
  },
  CreatePassword: {
    screen: guestPage(() => import('@/features/account/pages/CreatePasswordPage')),
    linking: 'create-password',
    options: ownTitleOr('Buat Password'),
  },
  VerifyEmail: {
    screen: oldPage(() => import('@/features/account/pages/VerifyEmailPage')),
    linking: 'verify-email',
    options: ownTitleOr('Tambah Email'),
  },
  UserManageEmail: {
    screen: memberPage(() => import('@/features/account/pages/UserManageEmailPage')),
    linking: 'profile/settings/email',
    options: { title: 'Email' },
  },
  UserManagePassword: {
    screen: memberPage(() => import('@/features/account/pages/UserManagePasswordPage')),
    linking: 'profile/settings/password',
    options: { title: t('common:password', 'Password') },
  },
  UserDeleteAccount: {
    screen: memberPage(() => import('@/features/account/pages/UserDeleteAccountPage')),
    linking: 'profile/settings/delete-account',
    options: deletionTitle,
  },
  UserDeleteAccountVerification: {
    screen: memberPage(() => import('@/features/account/pages/UserDeleteAccountVerificationPage')),
    linking: 'profile/settings/delete-account/verification',
    options: deletionTitle,
  },
}

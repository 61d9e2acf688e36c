import { t } from '@/shell/texts'
import { getErrorConfig } from './getErrorConfig'

const general = 'Maaf, sedang terjadi kesalahan, silakan coba beberapa saat lagi'
const usedUp = 'Anda melebihi batas permintaan kode verifikasi'
const bothLocks = { disableRequestOTP: true, disableVerifyOTP: true }

test.each<[serverMessage: string | undefined, shown: string, rules?: object]>([
  ['phone already exists', 'Silakan gunakan nomor lain'],
  ['email already verified', 'Silakan gunakan email lain'],
  ['email already exist', 'Silakan gunakan email lain'],
  ['device exceeded otp usage', usedUp, bothLocks],
  ['user reached max attempt for send otp', usedUp, bothLocks],
  [
    'otp verification exceed the limit',
    'Kamu sudah melakukan 3 kali kesalahan',
    { disableVerifyOTP: true },
  ],
  ['wrong otp code', 'Kode Verifikasi Salah'],
  ['Wrong OTP code', general],
  ['otp already verified', 'Kode ini sudah terpakai. Silakan minta kode baru.'],
  [
    'user is inactive or being banned',
    'user is inactive or being banned',
    { showInactiveUserModal: true },
  ],
  ['invalid captcha token', 'Sesi telah kedaluwarsa, silahkan kirim ulang.'],
  ['', general],
  [undefined, general],
])('the server message "%s" is shown as "%s"', (serverMessage, message, rules = {}) => {
  expect(getErrorConfig(t, serverMessage)).toEqual({ message, rules })
})

import type { Translate } from '@/shell/texts'

export interface ErrorConfig {
  message: string
  rules: {
    /** No new code can be requested. */
    disableRequestOTP?: true
    /** No code can be verified. */
    disableVerifyOTP?: true
    /** Show `InactiveAccountModal` in place of the message. */
    showInactiveUserModal?: true
  }
}

type Entry = [key: string, defaultText: string, rules?: ErrorConfig['rules']]

const tooManyRequests: Entry = [
  'login:phone-number.error.max-req-otp',
  'Anda melebihi batas permintaan kode verifikasi',
  { disableRequestOTP: true, disableVerifyOTP: true },
]
const wrongCode: Entry = ['login:phone-number.error.wrong-otp', 'Kode Verifikasi Salah']
const usedCode: Entry = [
  'login:phone-number.error.used-otp',
  'Kode ini sudah terpakai. Silakan minta kode baru.',
]
const usedEmail: Entry = ['profile:verify-email.error.email-exist', 'Silakan gunakan email lain']
const anyOther: Entry = [
  'common:error.code-500-v2.content',
  'Maaf, sedang terjadi kesalahan, silakan coba beberapa saat lagi',
]

const translated = new Map<string, Entry>([
  ['phone already exists', ['login:phone-number.error.phone-exist', 'Silakan gunakan nomor lain']],
  [
    'phone is unverified',
    ['login:phone-number.error.phone-unverified', 'Verifikasi nomor handphone terlebih dahulu'],
  ],
  [
    'email is unverified',
    ['profile:verify-email.error.email-unverified', 'Verifikasi email terlebih dahulu'],
  ],
  [
    'verification email already sent',
    ['profile:verify-email.error.email-sent', 'Silakan periksa kembali inbox email anda'],
  ],
  ['email already verified', usedEmail],
  ['email already exists in users', usedEmail],
  ['email already exist', usedEmail],
  ['device exceeded otp usage', tooManyRequests],
  ['user reached max attempt for send otp', tooManyRequests],
  [
    'otp verification exceed the limit',
    [
      'login:phone-number.error.max-verification',
      'Kamu sudah melakukan 3 kali kesalahan',
      { disableVerifyOTP: true },
    ],
  ],
  [
    "Key: 'verifyOTPInput.OTPToken' Error:Field validation for 'OTPToken' failed on the 'max' tag",
    wrongCode,
  ],
  ['wrong otp code', wrongCode],
  ['otp has expired', wrongCode],
  ['otp does not exist', wrongCode],
  ['otp already verified', usedCode],
])

const sessionEnded: ErrorConfig = {
  message: 'Sesi telah kedaluwarsa, silahkan kirim ulang.',
  rules: {},
}

const fixed = new Map<string, ErrorConfig>([
  [
    'user is inactive or being banned',
    { message: 'user is inactive or being banned', rules: { showInactiveUserModal: true } },
  ],
  ['invalid captcha token', sessionEnded],
  ['Unauthenticated', sessionEnded],
  [
    'user profile contains prohibited phrase(s)',
    {
      message: 'Informasi yang dimasukkan mungkin mengandung spam, silakan ganti!',
      rules: {},
    },
  ],
])

/** Translates an error message of the server for the user, and says what the page must disable. */
export function getErrorConfig(t: Translate, message?: string | null): ErrorConfig {
  const config = fixed.get(message ?? '')
  if (config) return config
  const [key, defaultText, rules = {}] = translated.get(message ?? '') ?? anyOther
  return { message: t(key, defaultText), rules }
}

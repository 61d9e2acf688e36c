/**
 * Texts for signing in, registering, resetting a password and verifying an email or phone number,
 * looked up as `login:` plus the key. Dots in keys like `phone-number.error.wrong-otp` belong to
 * one flat name. Names in double braces must match the values of the call, since a missing value
 * becomes an empty string: a `countdown` of 30 gives 'Kirim ulang dalam 30'. Numbered tags need
 * `Trans` with elements in the same order; `<1> </1>` holds just a space, and `<1 />` is an
 * element without text. The 3 failed attempts are fixed text, so another limit needs new wording
 * here.
 */
export const login = {
  'add-email-to-secure-your-account': 'Tambahkan email untuk membantu menjaga keamanan akunmu!',
  'add-phone-number-to-secure-your-account':
    'Tambahkan nomor telepon untuk membantu menjaga keamanan akunmu!',
  'create-password-instruction':
    '<0>Kamu terdaftar dengan email</0><1> </1><2>{{email}}</2><3>, buat password untuk masuk ke lorvanta.</3>',
  'didnt-get-verification-email': 'Belum mendapatkan email verifikasi?',
  'email-is-not-registered': 'Email Belum Ditambahkan',
  'email-is-not-verified': 'Email Belum Terverifikasi',
  'email-register-instruction':
    'Daftar untuk berkomentar, membuat konten, dan mengatur notifikasi kanal favoritmu.',
  'email-verification-description':
    'Silahkan klik link verifikasi yang terlah dikirim ke {{email}}',
  'expired-reset-password-instruction': 'Masa aktif link verifikasi sudah habis',
  'expired-verify-email-instruction': 'Masa aktif link verifikasi sudah habis',
  'forgot-password': 'Lupa Password',
  'forgot-password-duplicated':
    'Kami menemukan informasi yang sama di email Anda. Silahkan cek email untuk mengganti password.',
  'forgot-password-instruction': 'Masukan email untuk mengganti password',
  'forgot-password-question': 'Lupa password?',
  'forgot-password-success': 'Cek email Anda untuk mengganti password.',
  'login-state-desc': 'Login untuk mendapatkan konten sesuai ketertarikanmu!',
  'login-state-register': 'Belum punya akun? Yuk Daftar Sekarang!',
  'login-to-lorvanta-with': 'Masuk ke lorvanta dengan',
  'login-with': 'Masuk dengan {{platform}}',
  'lorvanta-terms-agreement-confirmation':
    '<0>Dengan ini kamu menyetujui syarat</0><1 /><2>& layanan dari lorvanta</2>',
  'need-login': 'Kamu Harus Login',
  'or-login-with': 'atau masuk dengan',
  'phone-number-is-not-registered': 'Nomor HP Belum Ditambahkan',
  'phone-number-is-not-verified': 'Nomor HP Belum Terverifikasi',
  'phone-number.error.max-req-otp': 'Anda melebihi batas permintaan kode verifikasi',
  'phone-number.error.max-verification': 'Kamu sudah melakukan 3 kali kesalahan',
  'phone-number.error.phone-exist': 'Silakan gunakan nomor lain',
  'phone-number.error.phone-unverified': 'Verifikasi nomor handphone terlebih dahulu',
  'phone-number.error.verification-failed': 'Nomor handphone gagal diverifikasi',
  'phone-number.error.wrong-otp': 'Kode Verifikasi Salah',
  'phone-number.main.desc':
    'Untuk saat ini, nomor handphone yang dapat digunakan adalah operator seluler Indonesia.',
  'phone-number.main.header': 'Masukkan Nomor Handphone',
  'phone-number.modal.email-verification':
    'Apakah kamu yakin untuk memverifikasi nomor handphone tersebut pada akun di bawah?',
  'phone-number.otp.header': 'Kode Verifikasi',
  'phone-number.otp.title':
    'Masukkan kode verifikasi yang telah dikirim melalui sms ke {{phoneNumber}}',
  'phone-number.page.desc':
    'Tambahkan dan verifikasi nomor handphone untuk dapat login dengan nomor handphone',
  'phone-number.profile-email.title':
    'Silakan verifikasi nomor handphone {{phoneNumber}} pada salah satu akun di bawah',
  'phone-number.profile.header': 'Isi Data Diri',
  'phone-number.profile.title': 'Yuk lengkapi profilemu agar lebih dikenal',
  'phone-number.success.delete': 'Nomor handphone berhasil dikosongkan',
  'phone-number.success.verification-success': 'Nomor handphone berhasil diverifikasi',
  'resend-verification-in-countdown': 'Kirim ulang dalam {{countdown}}',
  'socmed-login-instruction':
    'Masuk untuk berkomentar, membuat konten, dan mengatur notifikasi kanal favoritmu.',
  'verification-instruction':
    'Link verifikasi akan dikirimkan ke {{email}}, segera aktifkan akun sebelum {{expireDate}}',
  'verification-instruction-is-registered':
    'Email sudah terdaftar, silakan cek email kamu untuk melakukan verifikasi',
  'verify-email-instruction': 'Email Anda berhasil diverifikasi',
  'verify-email-to-login': 'Verifikasi sekarang untuk dapat login dengan email',
  'verify-phone-number-to-login': 'Verifikasi sekarang untuk dapat login dengan nomor handphone',
  'wrong-email-or-password': 'Email atau Password Salah',
}

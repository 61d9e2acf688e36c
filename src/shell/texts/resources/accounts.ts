/** A key that is missing here shows the text written at the call. */
export const accounts: Record<string, Record<string, string>> = {
  login: {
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
    'forgot-password-success': 'Cek email Anda untuk mengganti password.',
    'login-state-desc': 'Login untuk mendapatkan konten sesuai ketertarikanmu!',
    'login-state-register': 'Belum punya akun? Yuk Daftar Sekarang!',
    'login-with': 'Masuk dengan {{platform}}',
    'lorvanta-terms-agreement-confirmation':
      '<0>Dengan ini kamu menyetujui syarat</0><1 /><2>& layanan dari lorvanta</2>',
    'need-login': 'Kamu Harus Login',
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
    'verify-email-instruction': 'Email Anda berhasil diverifikasi',
    'verify-email-to-login': 'Verifikasi sekarang untuk dapat login dengan email',
    'verify-phone-number-to-login': 'Verifikasi sekarang untuk dapat login dengan nomor handphone',
    'wrong-email-or-password': 'Email atau Password Salah',
  },
  profile: {
    biography: 'Biography',
    'change-password-success': 'Password Anda telah berhasil disimpan',
    'create-password-instruction':
      'Password minimal 8 karakter dan harus kombinasi huruf besar dan angka.',
    'date-of-birth': 'Tanggal Lahir',
    email: 'Email',
    'enter-additional-email': 'Masukkan email cadangan',
    'enter-email': 'Masukkan email',
    'follower-count': '<0>{{followerCount}}</0><1> Pengikut</1>',
    'following-count': '<0>{{followingCount}}</0><1> Mengikuti</1>',
    'form.private-data.desc-unlisted': 'Tidak ditampilkan di profil kamu',
    gender: 'Jenis Kelamin',
    'manage-email': 'Tambah Email',
    'manage-password-instruction': 'Password harus kombinasi huruf besar dan angka.',
    name: 'Nama',
    'phone-number': 'Nomor Handphone',
    'profile-data': 'Data Diri',
    'secret-info-message':
      '<0><0>Informasi Rahasia</0></0><1>Kami tidak akan membagikan data di bawah tanpa persetujuan Anda</1>',
    'subscribers-count': '<0>{{subscribersCount}}</0><1> Subscribers</1>',
    'total-followers': '{{type}}{{count}} Pengikut',
    'type.publisher': 'Publisher',
    'type.user': 'User',
    'upload-image-cover': 'Unggah Gambar Sampul',
    'verify-email.error.email-exist': 'Silakan gunakan email lain',
    'verify-email.error.email-sent': 'Silakan periksa kembali inbox email anda',
    'verify-email.error.email-unverified': 'Verifikasi email terlebih dahulu',
    'verify-email.page.desc': 'Tambahkan dan verifikasi email untuk dapat login dengan email',
    'verify-email.success.delete-secondary': 'Email cadangan berhasil dikosongkan',
    website: 'Website',
  },
  notification: {
    'author-publish-story-caption':
      '<0>{{authorTitle}}</0> <1>menerbitkan konten</1> <2>{{notificationTitle}}</2>',
    'comment-on-your-story-caption': 'mengomentari konten kamu',
    'editors-pick-caption': 'Tulisan kamu menjadi pilihan redaksi lorvanta',
    'error-invitation': 'Terjadi kesalahan atau undangan sudah tidak berlaku',
    'invited-to-publisher-as': 'Kamu terpilih sebagai {{type}}',
    'like-your-comment-caption': 'menyukai komentar kamu',
    'like-your-story-caption': 'menyukai konten kamu',
    'logout-and-click-link-on-email':
      'Kamu harus logout terlebih dahulu kemudian klik lagi button pada email',
    'make-sure-login-with-match-account-to-confirm-invitation':
      'Kamu harus login dengan akun yang sesuai untuk melanjutkan proses penerimaan undangan',
    'mention-you-in-comment-caption': 'menyebut nama kamu dalam komentarnya',
    'report-on-your-comment-caption': 'melaporkan komentar kamu',
    'report-on-your-story-caption': 'melaporkan konten kamu',
    'started-following-you-caption': 'mulai mengikuti Anda',
    'story-subtitle':
      '<0>Semua stori yang kamu terima melalui notifikasi.</0> <1><0>Klik di sini</0></1> <2>untuk pengaturan.</2>',
    'user-has-been-joined-to-the-publisher': 'Kamu sudah tergabung menjadi {{type}}',
    'user-success-joined-to-the-publisher': 'Kamu berhasil terdaftar sebagai {{type}}',
    'user-success-joined-to-the-publisher-v2':
      'Kamu telah terdaftar menjadi {{type}} {{publisher}}',
  },
  'notification-setting': {
    description: 'Dapatkan notifikasi konten terbaru dari kanal favoritmu!',
    title: 'Pengaturan Notifikasi',
  },
  'onboarding-channel': {
    'button.label': 'Pilih minimal 3 kanal',
    desc: 'Bantu kami mengenal preferensi anda lebih jauh',
    footer: 'Anda dapat mengatur ulang pilihan di halaman pengaturan notifikasi',
    title: 'Pilih Kanal',
  },
  validation: {
    'allowed-chars': 'Karakter yang diperbolehkan adalah {{allowed}}',
    'birthday-limit': 'Minimal umur 10 tahun dan maksimal 80 tahun',
    'field-required': 'Field required.',
    'image-upload-size-limit': 'Gambar lebih dari {{limit}}',
    'invalid-email': 'Harus diisi dengan format email',
    'invalid-url': 'Harus diisi dengan format URL',
    'max-characters-info': 'Maks. {{length}}/{{maxLength}}',
    'max-field': '{{field}} tidak boleh lebih dari {{max}}',
    'min-characters': 'Minimal {{length}} karakter',
    'min-max-field': '{{field}} tidak boleh kurang dari {{min}} atau lebih dari {{max}}',
    'numeric-only': 'Hanya dapat diisi dengan angka',
    'password-does-not-match': 'Password tidak sama',
    'phone-format-invalid': 'Format nomor telepon tidak valid',
    required: 'Tidak boleh kosong',
    'url-not-valid': 'URL is not valid.',
    'wrong-password': 'Password salah',
  },
  publisher: {
    'empty-feed.content': 'Belum ada konten',
    'publisher-invitation-confirmation':
      '<0>Apakah kamu yakin menerima undangan untuk menjadi </0><1>{{type}}</1> <2>{{publisherName}}</2><3>?</3>',
    'publisher-member-invitation-confirmation':
      '<0>Apakah Anda yakin menerima undangan untuk menjadi member</0> <1>{{publisher}}</1><2>?</2>',
  },
}

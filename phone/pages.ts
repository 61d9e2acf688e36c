export type Interface = 'default' | 'classic'

export interface Page {
  /** To run only this page: npm run phone -- -t "name", or -t "classic: name" for one interface. */
  name: string
  path: string
  /**
   * Texts that the page must show, one after the other. Choose texts that appear only after the records have loaded. An
   * entry with `press` presses the control with this text or label.
   */
  shows: (string | RegExp | { press: string })[]
  /** For a page that exists in only one interface, or shows different texts in each. */
  only?: Interface
  /** The email address of the signed-in reader, see sandbox/content/accounts.mjs. A guest by default. */
  reader?: string
  /** Flags to switch on in addition to the default ones. */
  flags?: string[]
  /** How much larger than usual the system's letters are. 1.3 by default. */
  fontScale?: number
  /** Starts with the choice of channels, as after the installation. */
  isFirstStart?: boolean
  /** Makes lists render many more rows than fit on the screen. */
  isLong?: boolean
}

const reader = 'sari@lorvanta.example'

/** At least one page of each feature. If a page lacks a text, the error lists the texts that it does show. */
export const pages: Page[] = [
  { name: 'home', path: '/', shows: ['lorvantaNEWS'], isLong: true, fontScale: 1.5 },
  { name: 'web page', path: '/browser?url=https%3A%2F%2Fmitra.test%2Fa', shows: ['mitra.test'] },
  { name: 'newest', path: '/newest', shows: ['lorvantaNEWS'] },
  { name: 'channel', path: '/channel/news', shows: ['lorvantaNEWS'] },
  {
    name: 'story with every block',
    path: '/x/semua-jenis-isi',
    shows: ['Semua yang Bisa Dimuat', 'Selesai. Bila semua bagian di atas'],
    isLong: true,
  },
  {
    name: "a story's pictures",
    path: '/x/galeri-tiga/full',
    shows: ['Tiga Foto dari Dermaga', '1/4'],
    only: 'default',
  },
  { name: 'comments', path: '/x/response/semua-jenis-isi', shows: [/^Balas$/], reader },
  {
    name: 'menu',
    path: '/menu',
    shows: ['Cara Menulis di lorvanta'],
    only: 'default',
    isLong: true,
  },
  {
    name: 'premium topic',
    path: '/topic/piala-nusantara',
    shows: ['Semua pertandingan'],
    only: 'default',
  },
  { name: 'menu', path: '/menu', shows: ['Mode Gelap'], only: 'classic', reader },
  {
    name: 'breaking news',
    path: '/breakingnews/gempa-teluk-biru',
    shows: ['Nelayan kembali melaut'],
    isLong: true,
  },
  {
    name: 'quick story',
    path: '/quickpost/kilat-kutipan',
    shows: ['Laut sudah tenang'],
    isLong: true,
  },
  {
    name: "editors' pick",
    path: '/topic/jejak-garam',
    shows: ['Garam rakyat', { press: 'Konten' }, 'WIB', '·'],
    only: 'classic',
  },
  {
    name: 'premium topic sections',
    path: '/topic/piala-nusantara',
    shows: ['Konten Terbaru'],
    only: 'classic',
    isLong: true,
  },
  {
    name: 'floating promotion',
    path: '/trending',
    shows: ['Suara Lereng', 'Follow WhatsApp'],
    only: 'classic',
    flags: ['promotion_button_banner'],
  },
  {
    name: 'daily digest',
    path: '/summary/1582974006',
    shows: ['Dilaporkan oleh'],
  },
  { name: 'search', path: '/search/kereta', shows: ['Naik Kereta'], only: 'default' },
  {
    name: 'a rejected draft in the editor',
    path: '/my-content/rejected',
    reader: 'pemula@lorvanta.example',
    shows: ['Alasan Ditolak', { press: 'Sepuluh Warung Terenak Versi Saya' }, 'Mengerti'],
  },
  { name: 'search', path: '/search', shows: ['harga cabai'], only: 'classic', reader },
  { name: 'search results', path: '/search/kereta', shows: ['Naik Kereta'], only: 'classic' },
  {
    name: 'notifications',
    path: '/notifications',
    shows: ['Temukan update terbaru soal', { press: 'Aktivitas' }, 'membalas komentar kamu'],
    reader,
  },
  { name: 'notification settings', path: '/notifications/setting', shows: ['Otomotif'], reader },
  {
    name: 'report',
    path: '/report/story/semua-jenis-isi',
    shows: [{ press: 'option-report-5' }, '0/80'],
    reader,
  },
  {
    name: 'bottom sheet',
    path: '/',
    shows: ['lorvantaNEWS', { press: 'Cari' }, 'Kanal Utama'],
    only: 'default',
  },
  { name: 'audio catalogue', path: '/audio-story', shows: ['Semalam di Pos Pengamatan'] },
  {
    name: 'video catalogue',
    path: '/video-story',
    shows: ['Sambal matah', { press: 'Lihat Topik Lainnya' }, 'Daftar Kategori'],
  },
  {
    name: 'video',
    path: '/x/video/66120300',
    shows: ['Detik-detik abu', { press: 'Komentar' }, /^Balas$/],
    reader,
  },
  { name: 'snap', path: '/snap/snap-7/0', shows: ['Tonton video selengkapnya'], only: 'default' },
  {
    name: 'own profile',
    path: '/dewianindita/komentar',
    shows: [/mengomentari/i],
    reader: 'rajin@lorvanta.example',
  },
  { name: 'publisher profile', path: '/kabarpesisir', shows: ['PT Kabar Pesisir Media Warga'] },
  { name: 'profile followers', path: '/galihpranowo/follower', shows: [/^Ikuti$/] },
  { name: 'profile form', path: '/profile/edit', shows: ['Simpan Perubahan'], reader },
  {
    name: 'account deletion',
    path: '/profile/settings/delete-account',
    shows: [{ press: 'Alasan lainnya' }, '0/160'],
    reader,
  },
  { name: 'premium catalogue', path: '/lorvanta-plus', shows: ['Konten Pilihan'] },
  {
    name: 'premium selection',
    path: '/lorvanta-plus/kategori/pilihan',
    shows: ['Uang dan Kita'],
    only: 'classic',
  },
  {
    name: 'premium collection',
    path: '/lorvanta-plus/pasar-sebelum-subuh',
    shows: ['Siapa yang bekerja'],
  },
  {
    name: 'paid premium collection',
    path: '/lorvanta-plus/garam-di-lidah',
    shows: ['Konten Premium lorvantaPLUS'],
    only: 'classic',
  },
  { name: 'registration', path: '/register', shows: ['Atau gunakan'] },
  { name: 'regional news', path: '/kabar-daerah', shows: [{ press: 'Daerah Lain' }, 'Populer'] },
  { name: 'ministries', path: '/zudodozirozi', shows: ['Kementerian Transportasi'], isLong: true },
  {
    name: 'ministry',
    path: '/zudodozirozi/kementerian-riset',
    shows: ['Wakil Menteri', 'Bulan 9'],
    isLong: true,
  },
  {
    name: 'prayer times',
    path: '/jadwal-imsakiyah-ramadhan/padang',
    shows: ['30 Ramadan'],
    flags: ['ramadhan-time-signal'],
  },
  { name: 'campaigns', path: '/user-campaign', shows: ['Dapur yang Kuingat'] },
  {
    name: 'leaderboard',
    path: '/user-campaign/kampanye-1',
    shows: ['#12'],
    reader: 'ratna@lorvanta.example',
  },
  {
    name: 'first start',
    path: '/',
    isFirstStart: true,
    shows: [
      { press: 'News' },
      { press: 'Politik' },
      { press: 'Bisnis' },
      { press: 'Selanjutnya' },
      'Lewati',
    ],
  },
  { name: 'login', path: '/login', shows: ['Lupa Password'] },
  {
    name: 'password settings',
    path: '/profile/settings/password',
    shows: ['Password harus kombinasi'],
    reader,
  },
  // Its title needs two lines in the classic header.
  { name: 'login by phone', path: '/login/phone-number', shows: ['Masukkan Nomor Handphone'] },
  {
    name: 'code of a login by phone',
    path: '/login/phone-number/081200000001',
    shows: ['Kirim Ulang'],
  },
  {
    name: "a user's menu",
    path: '/bagaswira',
    only: 'classic',
    reader,
    shows: [{ press: 'btn-more' }, 'Blokir Pengguna'],
  },
  {
    name: 'blocking a user',
    path: '/bagaswira',
    only: 'classic',
    reader: 'sari@lorvanta.example',
    shows: [
      { press: 'btn-more' },
      { press: 'btn-block-user' },
      { press: 'btn-ok' },
      'Berhasil memblokir pengguna',
    ],
  },
  {
    name: 'sharing a quick story from its comments',
    path: '/siapa-saja/response/5yxUz',
    shows: ['13 Komentar', { press: 'btn-share' }, 'Salin'],
  },
  // The last page, because the others would show the mini player of its story.
  { name: 'audio story', path: '/audio-story/aud-9', shows: ['Baca Rangkuman Berita'] },
]

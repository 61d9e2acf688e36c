/**
 * Gives each artwork state, such as an empty list or a server error, its Indonesian texts and its
 * picture file. `contentMap` is the single source: `ArtworkState` is derived from its keys, and
 * `artworkState` lists the same keys at run time, with a cast because `Object.keys` returns plain
 * strings. Adding an entry therefore extends the type and the list together.
 */
interface ArtworkContent {
  title: string
  description: string
  /** The file's name in the kit's "assets/logos". */
  picture: string
}

/**
 * `picture` comes first because each state has one, while the texts may be left out:
 * `state('welcome')` gives two empty texts and "welcome.webp". The extension is added here, so
 * entries pass the bare name.
 */
const state = (picture: string, title = '', description = ''): ArtworkContent => ({
  title,
  description,
  picture: `${picture}.webp`,
})

/**
 * A key needn't match its picture: 'content-not-found' and 'no-search' share "no-search.webp", and
 * 'no-collection' and 'no-topic' share "search.webp", so replacing one file can change two states.
 * Keep the map free of an annotation such as `Record<string, ArtworkContent>`, which would widen
 * `ArtworkState` to `string`.
 */
export const contentMap = {
  '18-plus': state(
    '18-plus',
    'Anda dapat mengakses Story ini jika telah berusia 18 tahun ke atas.',
  ),
  'account-not-active': state('account-not-active', 'Akun kamu belum aktif'),
  'cant-write': state('cant-write', 'Anda tidak memiliki akses untuk menulis'),
  collection: state(
    'collection',
    'lorvantaPLUS',
    'Kumpulan berita lengkap dan mendalam dari satu topik dengan cover keren',
  ),
  'content-not-found': state(
    'no-search',
    'Konten tidak ditemukan',
    'Sudah benarkah konten yang dicari?',
  ),
  'dark-mode': state(
    'dark-mode',
    'Nyaman Dalam Gelap',
    'Aktifkan mode gelap untuk pengalaman membaca lebih nyaman',
  ),
  'email-verification': state(
    'email-verification',
    'Selangkah lagi aktivasi berhasil',
    'Cek email untuk verifikasi',
  ),
  'error-page': state(
    'error',
    'Ada kesalahan di halaman ini',
    'Sementara kami cari penyebabnya, baca konten lain dulu',
  ),
  'force-update': state('force-update'),
  'get-latest-update': state(
    'get-latest-update',
    'Selalu Update Berita Terbaru',
    'Dapatkan timeline berita terkini dari menu "Terbaru"',
  ),
  leaderboard: state(
    'leaderboard',
    '',
    'Tap campaign aktif untuk melihat peringkat penulis. Ikuti dan dapatkan hadianya.',
  ),
  location: state('location', '', 'Aktifkan lokasi dan temukan informasi menarik di sekitarmu'),
  maintenance: state(
    'maintenance',
    'Maaf kami sedang memperbaiki sistem',
    'Ikuti media sosial kami dulu, ya!',
  ),
  'max-experience': state('max-experience', 'Buat Akun Agar Pengalaman Lebih Maksimal'),
  'no-collection': state(
    'search',
    'lorvantaPLUS tidak ditemukan',
    'Sudah benarkah lorvantaPLUS yang dicari?',
  ),
  'no-comment': state('no-comment', 'Belum ada komentar'),
  'no-content': state('no-content', 'Belum ada konten'),
  'no-likes': state('no-likes', 'Belum ada yang disukai'),
  'no-profile': state('no-profile', 'Profil tidak ditemukan', 'Sudah benarkah profil yang dicari?'),
  'no-search': state('no-search', 'Konten tidak ditemukan'),
  'no-story-found': state(
    'no-story-found',
    '',
    'Maaf, kami tidak dapat menemukan informasi di sekitarmu',
  ),
  'no-topic': state('search', 'Topik tidak ditemukan', 'Sudah benarkah topik yang dicari?'),
  'not-found-page': state('error-not-found-page', 'Maaf, halaman tidak ditemukan'),
  'server-down': state(
    'error-server-down',
    'Ada kendala di server kami',
    'Ikuti media sosial kami dulu, ya!',
  ),
  welcome: state('welcome'),
  writing: state('writing'),
}

export type ArtworkState = keyof typeof contentMap

/** Not used by the app itself. */
export const artworkState = Object.keys(contentMap) as ArtworkState[]

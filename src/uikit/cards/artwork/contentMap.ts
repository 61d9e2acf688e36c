/*
 * Maps the names of notices, such as errors and empty lists, to a picture and Indonesian texts.
 * `state` builds an entry from a picture id and up to two texts, and `ArtworkStateType` is derived
 * from the resulting keys. `ArtworkStateView` looks entries up by name and uses `error-page` for a
 * name it doesn't find, so that key has to stay. The entries are built once, when the module
 * loads, with the CDN host that the settings have at that time.
 */
import { settings } from '@/settings'

/**
 * An empty title or description means that the notice shows no such text, unless the component
 * gets its own through its props.
 */
interface ArtworkContent {
  title: string
  description: string
  /** The picture's URL. */
  image: string
}

/**
 * An entry with only a description has to pass an empty title first, as `leaderboard` does; one
 * with only an id shows just its picture. The id becomes the file name at the end of the URL, so
 * it is written without `.png`. Several entries share a picture, for example `no-collection` and
 * `no-topic`, but each repeats the id, so a new picture has to be set in each of them.
 */
const state = (id: string, title = '', description = ''): ArtworkContent => ({
  title,
  description,
  image: `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_400/v1634025439/${id}.png`,
})

/** The picture and texts for each `type` of `ArtworkStateView`: errors, empty lists, and hints like "dark-mode". */
export const contentMap = {
  '18-plus': state(
    '01hpp0w67hsb75ravnwd6qjtz8',
    'Anda dapat mengakses Story ini jika telah berusia 18 tahun ke atas.',
  ),
  'account-not-active': state('01hpp0w65q7psm5ehx4nre3k0d', 'Akun kamu belum aktif'),
  'age-restrictor': state('01hpp0w67hsb75ravnwd6qjtz8'),
  bicycle: state('01hpp1gzbmgt4fdz3dqznnjajw'),
  'cant-write': state('01hpp1gzbmgt4fdz3dqznnjajw', 'Anda tidak memiliki akses untuk menulis'),
  collection: state(
    '01hpp0w6encq8vbqd2t1xsdt5c',
    'lorvantaPLUS',
    'Kumpulan berita lengkap dan mendalam dari satu topik dengan cover keren',
  ),
  'content-not-found': state(
    '01hpp1gzcyhytjkxhsgbvxdct2',
    'Konten tidak ditemukan',
    'Sudah benarkah konten yang dicari?',
  ),
  'dark-mode': state(
    '01hpp0w6bsec4fyv3w015jh8ea',
    'Nyaman Dalam Gelap',
    'Aktifkan mode gelap untuk pengalaman membaca lebih nyaman',
  ),
  digest: state('01hpp0w62md5d19y1zvtcpgpyd'),
  'email-verification': state(
    '01hpp0w6b2pakezbzwe98vsxmg',
    'Selangkah lagi aktivasi berhasil',
    'Cek email untuk verifikasi',
  ),
  'error-page': state(
    '01hpp17k9jgr428xzfn9c29f4v',
    'Ada kesalahan di halaman ini',
    'Sementara kami cari penyebabnya, baca konten lain dulu',
  ),
  'force-update': state('01hpp1gzb3tbszkd01hjcqqrvm'),
  'get-latest-update': state(
    '01hpp17kc12t98synfyja4n8y7',
    'Selalu Update Berita Terbaru',
    'Dapatkan timeline berita terkini dari menu "Terbaru"',
  ),
  leaderboard: state(
    '01hpp17k80egtwbzxpfq7n26bp',
    '',
    'Tap campaign aktif untuk melihat peringkat penulis. Ikuti dan dapatkan hadianya.',
  ),
  location: state(
    '01hpp17k6mkq52jrg4t5anrba7',
    '',
    'Aktifkan lokasi dan temukan informasi menarik di sekitarmu',
  ),
  maintenance: state(
    '01hpp17kcnx2rvzzp89a9q9211',
    'Maaf kami sedang memperbaiki sistem',
    'Ikuti media sosial kami dulu, ya!',
  ),
  'max-experience': state('01hpp17kcg0vwg3knqkkc9f23b', 'Buat Akun Agar Pengalaman Lebih Maksimal'),
  'no-collection': state(
    '01hpp4w5brr99wwgr7ctzqaa33',
    'lorvantaPLUS tidak ditemukan',
    'Sudah benarkah lorvantaPLUS yang dicari?',
  ),
  'no-comment': state('01hpp4w5c5tzpt7n6473pt8pcq', 'Belum ada komentar'),
  'no-connection': state(
    '01hpp17kbj3hcb7kg93npwpae0',
    'Yah, koneksi putus!',
    'Cek jaringanmu lalu refresh',
  ),
  'no-content': state('01hpp1gzbg0h3947gt3pn8a28z', 'Belum ada konten'),
  'no-likes': state('01hpp1gzbb0na0amwc6yndzb7p', 'Belum ada yang disukai'),
  'no-profile': state(
    '01hpp1gz7qad1mwb24fpb3226f',
    'Profil tidak ditemukan',
    'Sudah benarkah profil yang dicari?',
  ),
  'no-story-found': state(
    '01hpp1gz5fx9fzbexpw1ezfap4',
    '',
    'Maaf, kami tidak dapat menemukan informasi di sekitarmu',
  ),
  'no-topic': state(
    '01hpp4w5brr99wwgr7ctzqaa33',
    'Topik tidak ditemukan',
    'Sudah benarkah topik yang dicari?',
  ),
  'not-found-page': state('01hpp0w68g9p53yj97qetqw9md', 'Maaf, halaman tidak ditemukan'),
  'server-down': state(
    '01hpp0w6dv3gmnn78tx70jk3tm',
    'Ada kendala di server kami',
    'Ikuti media sosial kami dulu, ya!',
  ),
  welcome: state('01hpp1gzb3tbszkd01hjcqqrvm'),
  writing: state('01hpp17k7ckjy2yav15bcxn2mp'),
  'no-search': state('01hpp1gzcyhytjkxhsgbvxdct2', 'Konten tidak ditemukan'),
}

/**
 * Follows the map by itself: a new entry adds its name here. This works because `contentMap` has
 * no type annotation; declared as a `Record<string, ArtworkContent>`, it would reduce this type to
 * plain strings and lose the check of names.
 */
export type ArtworkStateType = keyof typeof contentMap

import { seeded } from '../pictures/random.mjs'
import { documentOf } from './document.mjs'
import { cdn, picture } from './media.mjs'

/** Title, caption, channel, topic, scene, hashtag. */
const rows = [
  [
    'Detik-detik abu Sanggara naik di atas awan',
    'Direkam dari pos pengamatan, 11 kilometer dari kawah.',
    'news',
    'gunung-sanggara',
    'gunungapi',
    '#sanggara',
  ],
  [
    'Naik kereta pesisir, duduk di sisi kiri',
    'Laut muncul setelah stasiun ketiga. Siapkan kamera.',
    'food-travel',
    'transportasi-umum',
    'kereta',
    '#naikkereta',
  ],
  [
    'Sambal matah dalam 60 detik',
    'Minyaknya harus panas. Selebihnya tinggal diaduk.',
    'food-travel',
    'resep-rumahan',
    'makanan',
    '#dapurcepat',
  ],
  [
    'Gol jarak jauh yang dibicarakan satu kota',
    'Bola sempat memantul di tiang sebelum masuk.',
    'bolanesia',
    'liga-nusantara',
    'stadion',
    '#liganusantara',
  ],
  [
    'Cara lipat baju supaya muat satu koper',
    'Gulung, jangan tumpuk. Kaus kaki masuk sepatu.',
    'keluarga',
    'rumah-dan-taman',
    'rumah',
    '#rumahrapi',
  ],
  [
    'Pagi di pasar terapung',
    'Perahu pertama datang sebelum azan subuh.',
    'food-travel',
    'kabar-daerah',
    'pasar',
    '#pagidipasar',
  ],
  [
    'Mobil listrik melewati tanjakan terkenal',
    'Baterai turun sebelas persen. Penumpang tetap tidur.',
    'otomotif',
    'kendaraan-listrik',
    'jalan',
    '#ujijalan',
  ],
  [
    'Mengapa langit sore berwarna jingga?',
    'Jawabannya ada pada jarak yang ditempuh cahaya.',
    'tekno-sains',
    'sains-sehari-hari',
    'pantai',
    '#sains60detik',
  ],
  [
    'Latihan napas sebelum tidur',
    'Empat hitungan masuk, tujuh ditahan, delapan keluar.',
    'keluarga',
    'hidup-sehat',
    'taman',
    '#tidurnyenyak',
  ],
  [
    'Suara gamelan dari bengkel tua',
    'Pandai besi ini menala gong dengan telinga.',
    'hiburan',
    'musik',
    'panggung',
    '#bunyi',
  ],
  [
    'Lima menit di atas kapal penangkap cumi',
    'Lampunya terlihat dari daratan seperti kota kecil.',
    'news',
    'kabar-daerah',
    'laut',
    '#malamdilaut',
  ],
  [
    'Membuat pupuk dari sisa dapur',
    'Lapis cokelat, lapis hijau, tunggu tiga pekan.',
    'keluarga',
    'rumah-dan-taman',
    'taman',
    '#kompos',
  ],
  [
    'Anak-anak kampung menang lomba perahu',
    'Perahunya dicat sendiri semalam sebelumnya.',
    'bolanesia',
    'kabar-daerah',
    'sungai',
    '#dayungterus',
  ],
  [
    'Kopi tubruk menurut orang yang menanamnya',
    'Jangan diaduk dua kali.',
    'food-travel',
    'kedai-dan-kaki-lima',
    'bukit',
    '#kopi',
  ],
  [
    'Menonton hujan meteor tanpa alat',
    'Matikan lampu, tunggu dua puluh menit.',
    'tekno-sains',
    'antariksa',
    'antariksa',
    '#langitmalam',
  ],
  [
    'Sidang hari ini dalam satu menit',
    'Tiga keputusan dan satu penundaan.',
    'politik',
    'parlemen',
    'gedung',
    '#semenitsidang',
  ],
  [
    'Sarapan bubur di tepi dermaga',
    'Buka pukul lima, habis sebelum kapal pertama berangkat.',
    'food-travel',
    'kedai-dan-kaki-lima',
    'laut',
    '#sarapanpagi',
  ],
  [
    'Harga cabai dari kebun sampai pasar',
    'Naik tiga kali dalam satu malam.',
    'news',
    'harga-pangan',
    'pasar',
    '#hargacabai',
  ],
  [
    'Isi tas siaga dalam dua menit',
    'Senter, air, salinan surat, dan obat.',
    'news',
    'siaga-bencana',
    'rumah',
    '#tassiaga',
  ],
  [
    'Kelas pagi di atas perahu',
    'Gurunya menjemput murid satu per satu.',
    'news',
    'pendidikan',
    'sungai',
    '#kelasapung',
  ],
  [
    'Tiga tanda pesan penipuan',
    'Mendesak, berhadiah, dan meminta kode.',
    'tekno-sains',
    'keamanan-digital',
    'kota',
    '#janganklik',
  ],
  [
    'Smes yang terlalu cepat untuk kamera',
    'Kami memutarnya ulang empat kali.',
    'bolanesia',
    'bulu-tangkis',
    'stadion',
    '#smes',
  ],
  [
    'Pemanasan sebelum lari pagi',
    'Lima gerakan, tanpa alat.',
    'bolanesia',
    'lari',
    'taman',
    '#laripagi',
  ],
  [
    'Di balik layar film pendek satu hari',
    'Krunya enam orang dan satu gerobak.',
    'hiburan',
    'film',
    'jalan',
    '#filmpendek',
  ],
  [
    'Warung kecil yang mencatat dengan suara',
    'Pemiliknya tidak lagi kehilangan bon.',
    'news',
    'usaha-kecil',
    'pasar',
    '#warung',
  ],
  ['Video yang sudah ditarik', 'Redaksi menghapusnya.', 'news', 'hukum', 'gedung', '#ditarik'],
]

/**
 * The index of "vid-25". The address of its file has expired, and returns an error until the app queries
 * `FindVideoByID`.
 */
const EXPIRED = 24
/** The index of a deleted video. It is in no list, but its link still opens: /siapa-saja/video/66120725. */
const DELETED = 25

/** The files are two short loops in `sandbox/files`, one for each orientation. */
export const createVideos = () =>
  rows.map(([title, description, , , scene], index) => {
    const isPortrait = index % 3 !== 1
    return {
      __typename: 'Video',
      id: `vid-${index + 1}`,
      title,
      description,
      posterMedia: index === 11 ? null : picture(`${scene}-video-${index + 1}`, { title }),
      stream: null,
      width: isPortrait ? 720 : 1280,
      height: isPortrait ? 1280 : 720,
      orientation: isPortrait ? 'PORTRAIT' : 'LANDSCAPE',
      status: 'SAVED',
      mimeType: 'video/webm',
      isSlow: index === 6,
      enableAds: index % 4 < 2,
      url: `${cdn}/files/${isPortrait ? 'tegak' : 'datar'}.webm?v=${index + 1}${index === EXPIRED ? '&expired' : ''}`,
      duration: 8,
    }
  })

export function createVideoStories(clock, { videos, users, publishers, channels, topicsBySlug }) {
  return rows.map(([title, caption, channel, topic, , hashtag], index) => {
    const random = seeded(`video ${index}`)
    return {
      __typename: 'VideoStory',
      id: String(66_120_300 + index * 17),
      video: videos[index],
      title,
      caption: documentOf(`video-${index}`, caption, 'RAW'),
      hashtags: {
        __typename: 'VideoStoryHashtags',
        priorityHashtag: hashtag,
        programHashtag: '',
        episodeHashtag: '',
        clusterHashtag: '',
        buildingBlockHashtag: '',
        additionalHashtags: '',
      },
      topics: [topicsBySlug.get(topic), topicsBySlug.get('lorvanta-video')].filter(Boolean),
      channel: channels.find(({ slug }) => slug === channel),
      author: random.pick(users),
      publisher: index % 4 === 3 ? null : publishers[index % 5],
      createdAt: clock.ago({ hours: 1 + index * 5 }),
      updatedBy: null,
      isPinned: index === 2,
      deletedAt: index === DELETED ? clock.ago({ hours: 2 }) : null,
      likeCount: random.whole(20, 4200),
    }
  })
}

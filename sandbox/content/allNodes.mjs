import { createGallery } from './addOns.mjs'
import {
  bigQuote,
  block,
  bullets,
  figure,
  heading,
  minorHeading,
  numbers,
  paragraph,
  quote,
  title,
  voidBlock,
} from './document.mjs'
import { cdn, partner, picture, site } from './media.mjs'

const media = (id, more) => picture(id, more)
const marked = (text, type) => ({ object: 'leaf', text, marks: [{ object: 'mark', type }] })

/** A story body with every kind of block, in an order that still reads well. */
export function allNodes({ lead, collection, related, videoStory }) {
  const gallery = createGallery('gal-semua', 'pasar', [
    'Pagi di pasar',
    'Tawar-menawar',
    'Sayur segar',
    'Lampu masih menyala',
    'Pulang',
  ])
  return [
    title(lead.title),
    figure(lead.leadMedia[0]),
    voidBlock('table-of-content', {
      title: 'Isi tulisan',
      status: 'expanded',
      listType: 'ordered',
    }),
    paragraph(
      `Halaman ini memuat **setiap jenis isi** yang bisa dipakai penulis: _miring_, __garis bawah__, dan [tautan ke halaman lain](${partner}/artikel?id=5&urut=baru).`,
    ),
    heading('Teks dan tanda'),
    block('paragraph', [
      {
        object: 'text',
        leaves: [
          { object: 'leaf', text: 'Air ditulis H', marks: [] },
          marked('2', 'subscript'),
          { object: 'leaf', text: 'O, luas kamar 9 m', marks: [] },
          marked('2', 'superscript'),
          { object: 'leaf', text: ', dan warna ini ', marks: [] },
          marked('merah', 'red'),
          { object: 'leaf', text: '.', marks: [] },
        ],
      },
      {
        object: 'inline',
        type: 'typo',
        data: {},
        nodes: [
          {
            object: 'text',
            leaves: [{ object: 'leaf', text: ' Kata yang salah ketik tetap terbaca.', marks: [] }],
          },
        ],
      },
    ]),
    minorHeading('Daftar'),
    bullets(['Beras dan air', ['Bumbu halus', 'bawang merah', 'kemiri'], 'Daun salam']),
    numbers(['Cuci beras', 'Tumis bumbu', 'Masak sampai harum'], 3),
    minorHeading('Kutipan'),
    quote('Berita yang baik menjawab pertanyaan yang belum sempat ditanyakan.', 'Ratna Kusumadewi'),
    block('quote', [
      {
        object: 'text',
        leaves: [{ object: 'leaf', text: 'Kutipan pendek tanpa nama.', marks: [] }],
      },
    ]),
    bigQuote('Datanglah sebelum matahari terlalu jujur.'),
    heading('Gambar'),
    figure(
      media('laut-semua', { title: 'Perahu terakhir pulang.' }),
      'Perahu terakhir pulang. Foto: _Galih Pranowo_',
    ),
    figure(
      media('kotamalam-semua', { title: 'Lokasi kejadian', internalTags: ['IS_DISTURBING'] }),
      'Gambar ini disamarkan lebih dulu.',
      { blur: true },
    ),
    voidBlock('gallery', { galleryID: gallery.id, galleryMedias: gallery.galleryMedias }),
    voidBlock('photoseries', {
      images: [1, 2, 3].map(number => ({
        public_id: `sawah-lama-${number}`,
        _key: `lama-${number}`,
        url: `${cdn}/image/upload/v1/sawah-lama-${number}.jpg`,
        externalURL: `${cdn}/image/upload/v1/sawah-lama-${number}.jpg`,
        dimensions: { width: 1600, height: 1200 },
      })),
    }),
    heading('Sematan'),
    voidBlock('youtube', { url: 'https://www.youtube.com/watch?v=lrvContoh01', media: null }),
    voidBlock('twitter', { url: 'https://twitter.com/lorvanta/status/1500000000000000001' }),
    voidBlock('instagram', { url: 'https://www.instagram.com/p/CONTOH123/' }),
    voidBlock('facebook', { url: 'https://www.facebook.com/lorvanta/posts/1234567890' }),
    voidBlock('facebook_video', {
      url: 'https://www.facebook.com/lorvanta/videos/1234567891/',
      media: null,
    }),
    voidBlock('external_url', {
      url: 'https://peta.example/lokasi?id=7#sanggara',
      urlMetaData: { meta: { title: 'Peta lokasi', site: 'peta.example' } },
    }),
    voidBlock('kitabisa', {
      url: 'https://donasi.example/bantu-warga',
      urlMetaData: { meta: { title: 'Bantu warga lereng' } },
    }),
    voidBlock('lorvanta_post', { url: `${site}${related.path}` }),
    block('iframe', [], { attrs: { src: `${site}/luar/grafik`, height: '320px', width: '100%' } }),
    block('internal_video', [], { id: 'vid-2', posterMediaID: 'media-kereta-video-2' }),
    block('video_story', [], { id: videoStory.id }),
    heading('Kotak khusus'),
    voidBlock('bacajuga', {
      bacaJuga: {
        iframely: {
          items: [
            { id: 'baca-satu', url: `${site}${related.path}`, meta: { title: related.title } },
            {
              id: 'baca-dua',
              url: `${partner}/tulisan?halaman=2`,
              meta: { title: 'Tulisan dari mitra' },
            },
          ],
        },
      },
    }),
    voidBlock('collection', { collection }),
    voidBlock('table', {
      // Columns with one letter: Android cuts off a `Text` that is wider than its column.
      headers: ['Klub', 'M', 'S', 'K', 'GM', 'Berikutnya'],
      data: [
        ['Bahari United', 5, 1, 0, 14, 'Nusa Raya'],
        ['Persada Lereng', 4, 1, 1, 9, 'Tirta Kencana'],
        ['Nusa Raya', 3, 2, 1, 8, 'Bahari United'],
      ],
    }),
    voidBlock('faq', {
      faq: [
        {
          question: 'Apakah jalur pendakian dibuka?',
          answer: 'Belum. Pengumuman berikutnya hari Jumat.',
        },
        { question: 'Ke mana bantuan dikirim?', answer: 'Ke posko utama di balai kecamatan.' },
      ],
    }),
    block('how_to', [], {
      title: 'Menyiapkan tas siaga',
      description: 'Sepuluh menit yang kelak terasa sangat berguna.',
      steps: [
        {
          name: 'Kumpulkan surat penting',
          description: 'Masukkan ke kantong kedap air.',
          image: media('rumah-siaga-1'),
        },
        {
          name: 'Siapkan obat rutin',
          description: 'Cukup untuk tujuh hari.',
          image: media('taman-siaga-2'),
        },
        {
          name: 'Taruh di dekat pintu',
          description: 'Semua anggota keluarga harus tahu tempatnya.',
          image: null,
        },
      ],
    }),
    voidBlock('recipe', recipe()),
    voidBlock('qna', {
      cover: `${cdn}/image/upload/v1/taman-tanya.jpg`,
      title: 'Tanya dokter hari ini',
    }),
    block('spotlight', [], {
      mainLogo: media('logo-linihijau'),
      textColor: '#14532d',
      backgroundColor: '#dcfce7',
      description: 'Didukung mitra yang menanam satu pohon untuk setiap seratus pembaca.',
      endAt: new Date(Date.now() + 86_400_000 * 30).toISOString(),
      logos: [
        {
          label: 'Lini Hijau',
          url: `${partner}/program?id=3`,
          media: media('logo-linihijau'),
        },
        {
          label: 'Pena Kampus',
          url: `${partner}/pena`,
          media: media('logo-penakampus'),
        },
      ],
    }),
    block('spotlight', [], {
      mainLogo: media('logo-harianrel'),
      textColor: '#ffffff',
      backgroundColor: '#7a1f2b',
      description: 'Kerja sama ini sudah berakhir dan tidak boleh tampak lagi.',
      endAt: new Date(Date.now() - 86_400_000).toISOString(),
      logos: [],
    }),
    block('cta_card', [], { id: 'cta-paket-kopi', variant: 'horizontal' }),
    block('lorvanta_form', [], { id: 'form-lomba-foto' }),
    block('code-block', [], {}),
    block('jwplayer_video', [], {}),
    paragraph('Selesai. Bila semua bagian di atas tampak baik, kemungkinan besar tulisanmu juga.'),
  ]
}

export const recipe = () => ({
  media: picture('makanan-nasi-goreng-kecombrang'),
  name: 'Nasi Goreng Kecombrang',
  description: 'Wangi, pedas, dan selesai sebelum nasi sempat dingin.',
  portionSize: 2,
  cookingTime: 20,
  calories: 430,
  ingredients: [
    '2 piring nasi dingin',
    '1 bunga kecombrang, iris halus',
    '4 cabai rawit',
    '2 butir telur',
    'Garam secukupnya',
  ],
  instructions: [
    { step: 1, instruction: 'Tumis bumbu dan kecombrang sampai harum.' },
    { step: 2, instruction: 'Masukkan telur, orak-arik kasar.' },
    { step: 3, instruction: 'Tambahkan nasi, besarkan api, aduk cepat.' },
  ],
})

/** Markup that a careless or hostile writer could have stored. The app must never run it or follow its links. */
export const hostileNodes = () => [
  title('Markup yang Tidak Boleh Berjalan'),
  paragraph(
    '<script>alert("tulisan")</script><img src=x onerror="alert(1)"> harus terbaca sebagai teks.',
  ),
  paragraph(
    '[Tautan dengan skrip](javascript:alert(1)) dan [tautan data](data:text/html,<script>alert(2)</script>).',
  ),
  block('iframe', [], { attrs: { src: 'javascript:alert(3)', height: '200' } }),
  block('iframe', [], {
    attrs: {
      src: `${site}/luar/grafik`,
      onload: 'alert(4)',
      srcdoc: '<script>alert(5)</script>',
      title: '"><script>alert(6)</script>',
      height: '200',
    },
  }),
  voidBlock('external_url', { url: 'javascript:alert(7)', urlMetaData: null }),
  voidBlock('external_url', {
    url: 'https://bank.example:x@jahat.example/',
    urlMetaData: { meta: { title: 'Bank' } },
  }),
  figure(
    { id: null, externalURL: null, url: `${cdn}/image/upload/v1/kota-tanpa-id.jpg` },
    'Gambar tanpa identitas',
  ),
  block('figure', [voidBlock('image', {})], {}),
  voidBlock('gallery', {}),
  block('iframe', [], {}),
  block('spotlight', [], {}),
  voidBlock('bacajuga', { bacaJuga: {} }),
  voidBlock('table', { headers: ['Satu'] }),
  block('jenis-yang-belum-ada', [paragraph('Isi di dalam jenis yang tidak dikenal.')], {}),
  paragraph(`Alamat dengan persen: [satu](${partner}/100%-asli?q=%E0%A4%A).`),
  paragraph('Paragraf terakhir tetap terbaca.'),
]

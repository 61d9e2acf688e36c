import { addOn, createGallery, createPoll } from './addOns.mjs'
import { allNodes, hostileNodes, recipe } from './allNodes.mjs'
import { summary } from './collections.mjs'
import {
  figure,
  galleryBlock,
  heading,
  minorHeading,
  paragraph,
  title,
  voidBlock,
} from './document.mjs'
import { partner, picture, site } from './media.mjs'
import { newStory, pathOf } from './stories.mjs'

/**
 * Each story is for one special case, which its slug names. The stories are in no feed unless `isListed`. Those with
 * the longest names and titles are in `longNames.mjs`.
 */
export function addSpecialStories(content) {
  const {
    clock,
    stories,
    writers,
    publishers,
    channels,
    collections,
    topicsBySlug,
    videoStories,
    forms,
  } = content
  const ordinary = stories.find(({ plot }) => plot === 'kereta')
  const body = story => [
    title(story.title),
    ...(story.leadMedia[0] ? [figure(story.leadMedia[0])] : []),
    ...JSON.parse(ordinary.contentPublish.document).document.nodes.slice(2),
  ]
  let serial = 0
  const add = (slug, headline, more = {}) => {
    serial += 1
    const id = String(29_000_000_000 + serial * 104_729)
    const { isListed = false, scene = 'kota', hours = 6 + serial * 3, ...own } = more
    const story = newStory(clock, {
      id,
      slug,
      title: headline,
      leadText: 'Tulisan ini dipakai untuk memeriksa satu keadaan khusus.',
      leadMedia: [picture(`${scene}-${slug}`, { title: headline })],
      author: writers[0],
      publisher: publishers[0],
      channel: channels[0],
      topics: [topicsBySlug.get('kabar-daerah')],
      publishedAt: clock.ago({ hours }),
      locationName: 'Yogyakarta',
      locationLat: -7.79,
      locationLon: 110.37,
      province: 'DI Yogyakarta',
      readTimeInMinutes: 3,
      likeCount: 40 + serial,
      isHidden: !isListed,
      body,
      ...own,
    })
    stories.push(story)
    return story
  }
  const deleted = (slug, deleterType, name) =>
    add(slug, `Tulisan yang ${slug.replace('dihapus-', 'Dihapus ')}`, {
      deletedAt: clock.ago({ hours: 2 }),
      deletionInfo: {
        __typename: 'StoryDeletionInfo',
        deleterType,
        deletedBy: name && { __typename: 'StoryDeleter', id: '1', name },
      },
    })
  const sponsor = (slug, label, url, description = '') =>
    add(slug, 'Akhir Pekan di Kampung Teh, Dua Jam dari Kota', {
      leadText: 'Kabutnya turun pukul empat, tepat ketika pisang goreng diangkat.',
      scene: 'bukit',
      isListed: slug === 'sponsor-kustom',
      sponsor: {
        __typename: 'Sponsor',
        id: slug,
        label,
        description,
        url,
        image: picture('logo-dapurnusantara', { width: 480, height: 160 }),
      },
    })

  const everything = add('semua-jenis-isi', 'Semua yang Bisa Dimuat dalam Satu Tulisan', {
    scene: 'pasar',
  })
  const related = { title: ordinary.title, path: pathOf(ordinary) }
  everything.contentPublish = {
    ...everything.contentPublish,
    document: JSON.stringify({
      document: {
        nodes: allNodes({
          lead: everything,
          collection: collectionCard(collections),
          related,
          videoStory: videoStories[0],
        }),
      },
    }),
  }

  deleted('dihapus-penulis', 'AUTHOR', 'Ratna Kusumadewi')
  deleted('dihapus-penerbit', 'PUBLISHER_WRITER', 'lorvantaNEWS')
  deleted('dihapus-moderasi', 'INTERNAL_LORVANTA', 'Tim Moderasi')
  deleted('dihapus-kosong', 'EMPTY', null)

  add('khusus-dewasa', 'Di Balik Bar yang Buka Sampai Subuh', {
    leadText:
      'Pemiliknya menghafal nama pelanggan, bukan pesanan mereka. Liputan ini untuk pembaca dewasa.',
    isAgeRestrictedContent: true,
    isListed: true,
    scene: 'kotamalam',
  })
  const disturbing = picture('jalan-gambar-mengganggu', {
    title: 'Lokasi kecelakaan pada pagi hari.',
    internalTags: ['IS_DISTURBING'],
  })
  add('gambar-mengganggu', 'Kecelakaan di Tikungan Cemara, Jalan Ditutup Dua Jam', {
    leadText: 'Tidak ada korban jiwa. Pengendara diminta memutar lewat jalan lingkar sampai siang.',
    isListed: true,
    leadMedia: [disturbing],
    internalTags: ['HAS_DISTURBING_IMAGE'],
    body: story => [
      title(story.title),
      figure(disturbing, disturbing.title, { blur: true }),
      ...body(story).slice(2),
    ],
  })
  add('penulis-diblokir', 'Catatan dari Penulis yang Diblokir', {
    author: writers[23],
    publisher: null,
  })
  add('dokumen-rusak', 'Dokumen yang Tidak Bisa Dibaca', { body: () => '{"document": {"nodes": [' })
  add('markup-berbahaya', 'Markup yang Tidak Boleh Berjalan', { body: hostileNodes })
  add('dua-ribu-blok', 'Kronologi Lengkap, Menit demi Menit', { body: story => longBody(story) })
  add('daftar-isi-panduan', 'Panduan Lengkap Pindah Rumah dengan Tenang', {
    scene: 'rumah',
    internalTags: ['HAS_TABLE_OF_CONTENT'],
    body: story => [
      title(story.title),
      figure(story.leadMedia[0]),
      voidBlock('table-of-content', { title: 'Daftar Isi' }),
      ...guide(),
    ],
  })
  add('berita-bergulir', 'Sanggara Kembali Tenang, Posko Tetap Dibuka', {
    leadText:
      'Gempa dangkal tinggal dua kali sejak subuh. Petugas tetap meminta warga menunggu satu malam lagi.',
    scene: 'gunungapi',
    isListed: true,
    hours: 4,
    collection: collections.find(({ slug }) => slug === 'letusan-gunung-sanggara'),
  })
  add('seri-premium', 'Bagian Tiga: Sebutir Beras Sebelum Dimasak', {
    leadText: 'Di penggilingan terakhir, harga berubah tiga kali sebelum makan siang.',
    scene: 'sawah',
    isListed: true,
    hours: 30,
    collection: collections.find(({ slug }) => slug === 'di-balik-harga-beras'),
  })
  add('tulisan-berbayar', 'Laporan Khusus: Peta Air Kota Kita', {
    scene: 'sungai',
    productInfo: {
      __typename: 'Product',
      id: 'prod-air',
      objectID: 'tulisan-berbayar',
      objectType: 'STORY',
    },
  })

  sponsor('sponsor-didukung', 'SPONSORED_BY', `${partner}/promo?id=3&sumber=aplikasi`)
  sponsor('sponsor-studio', 'MADE_BY_LORVANTA_STUDIO', `${partner}/studio`)
  sponsor(
    'sponsor-kustom',
    'CUSTOM',
    'mitra.example/kampanye?id=12&sumber=aplikasi&lanjut=https://lain.example',
    'Bekerja sama dengan',
  )

  add('komentar-ditutup', 'Pengumuman Jadwal Libur Redaksi', {
    isDisableComment: true,
    isDisableLike: true,
    isDisableShare: true,
  })
  const withGallery = gallery => ({
    storyAddOns: [addOn(gallery)],
    body: story => body(story).toSpliced(3, 0, galleryBlock(gallery)),
  })
  add('galeri-tiga', 'Tiga Foto dari Dermaga', {
    leadText: 'Satu perjalanan pulang-pergi, dilihat dari ujung papan kayu.',
    isListed: true,
    scene: 'laut',
    ...withGallery(createGallery('gal-tiga', 'laut', ['Berangkat', 'Di tengah', 'Pulang'])),
  })
  add('galeri-enam', 'Enam Wajah Pasar Subuh', {
    leadText: 'Mereka bangun pukul dua supaya kita bisa sarapan pukul tujuh.',
    isListed: true,
    scene: 'pasar',
    ...withGallery(
      createGallery('gal-enam', 'pasar', ['Satu', 'Dua', 'Tiga', 'Empat', 'Lima', 'Enam']),
    ),
  })
  add('sampul-video', 'Video: Naik Kereta Sampai Ujung Rel', {
    leadText: 'Enam stasiun, satu terowongan, dan penjual kacang yang hafal jadwal.',
    scene: 'kereta',
    isListed: true,
    leadMedia: [
      picture('kereta-sampul-video', {
        mediaType: 'VIDEO',
        externalURL: 'https://www.youtube.com/watch?v=lrvContoh01',
      }),
    ],
    body: story => [
      title(story.title),
      voidBlock('youtube', { url: story.leadMedia[0].externalURL, media: story.leadMedia[0] }),
      ...body(story).slice(2),
    ],
  })
  const lineup = createGallery('gal-sampul', 'stadion', [
    'Sebelum sepak mula',
    'Gol pertama',
    'Turun minum',
    'Peluit akhir',
  ])
  add('sampul-galeri', 'Foto: Malam Penentuan di Stadion', {
    scene: 'stadion',
    leadMedia: [lineup.galleryMedias[0].media],
    storyAddOns: [addOn(lineup)],
    body: story => [title(story.title), galleryBlock(lineup), ...body(story).slice(2)],
  })
  const poll = createPoll(
    'pol-khusus',
    ['Kapan waktu terbaik membaca berita?', ['Pagi', 'Siang', 'Malam', 'Tidak pernah']],
    { startsAt: clock.ago({ days: 1 }), endsAt: clock.ahead({ days: 30 }) },
  )
  const early = createPoll(
    'pol-belum',
    ['Siapa juara musim depan?', ['Bahari United', 'Nusa Raya']],
    { startsAt: clock.ahead({ days: 1 }), endsAt: clock.ahead({ days: 9 }) },
  )
  const over = createPoll(
    'pol-selesai',
    ['Setuju jam masuk sekolah mundur?', ['Setuju', 'Tidak']],
    { startsAt: clock.ago({ days: 20 }), endsAt: clock.ago({ days: 2 }) },
  )
  content.polls.push(poll, early, over)
  add('ada-polling', 'Kapan Sebaiknya Kita Membaca Berita?', {
    leadText: 'Pagi bersama kopi atau malam sebelum tidur? Pilih jawabanmu.',
    isListed: true,
    scene: 'taman',
    storyAddOns: [addOn(poll)],
  })
  add('polling-belum-mulai', 'Tebak Juara Musim Depan', {
    scene: 'stadion',
    storyAddOns: [addOn(early)],
  })
  add('polling-selesai', 'Hasil Polling Jam Masuk Sekolah', {
    scene: 'sekolah',
    storyAddOns: [addOn(over)],
  })
  add('ada-resep-dan-formulir', 'Resep Pembaca Pekan Ini', {
    scene: 'makanan',
    storyAddOns: [
      addOn({
        __typename: 'Recipe',
        id: 'resep-khusus',
        ...recipe(),
        createdBy: writers[0],
        updatedBy: writers[0],
      }),
      addOn(forms[1]),
      addOn({ __typename: 'LorvantaDerma', id: 'derma-satu' }),
      addOn({ __typename: 'LiveBlog', id: 'langsung-satu' }),
    ],
    body: story => [
      title(story.title),
      figure(story.leadMedia[0]),
      voidBlock('recipe', recipe()),
      { object: 'block', type: 'lorvanta_form', data: { id: forms[1].id }, nodes: [] },
    ],
  })
  add('lomba-foto', 'Ikuti Lomba Foto Pagi di Kotaku', {
    scene: 'taman',
    body: story => [
      title(story.title),
      figure(story.leadMedia[0]),
      paragraph('Pagi di tiap kota punya wajahnya sendiri. Tunjukkan punyamu lewat formulir ini.'),
      { object: 'block', type: 'lorvanta_form', data: { id: forms[0].id }, nodes: [] },
      paragraph('Survei tahun lalu sudah kami tutup. Hasilnya ikut menentukan tema lomba ini.'),
      { object: 'block', type: 'lorvanta_form', data: { id: forms[2].id }, nodes: [] },
    ],
  })
  add('pilihan-redaksi', 'Jejak Garam: Bagian Pertama', {
    scene: 'pantai',
    topics: [topicsBySlug.get('jejak-garam')],
    editors: [writers[1]],
    reporters: [writers[2], writers[3]],
  })
  add('tanpa-tanggal', 'Tulisan Tanpa Tanggal Terbit', {
    publishedAt: '',
    createdAt: clock.ago({ hours: 9 }),
  })
  add('tanpa-gambar', 'Kabar Singkat Tanpa Gambar', { leadMedia: [] })
  add('hanya-aplikasi', 'Hanya Ada di Aplikasi', { isShowOnWeb: false })
  add('tampilan-bersih', 'Esai Foto dalam Tampilan Bersih', { isCleanView: true, scene: 'sawah' })
  add('ukuran-tak-diketahui', 'Gambar Tanpa Ukuran', {
    leadMedia: [picture('laut-tanpa-ukuran', { width: null, height: null })],
  })
  add('terbit-sejam', 'Baru Sejam yang Lalu', { hours: 1 })
  const withSummary = add('ada-ringkasan', 'Rapat Panjang tentang Air Bersih, Ini Intinya', {
    leadText: 'Rapat berlangsung sembilan jam. Intinya muat dalam tiga kalimat.',
    isListed: true,
    scene: 'gedung',
  })
  withSummary.overviewSummary = summary(
    clock,
    'ada-ringkasan',
    'STORY',
    'OVERVIEW',
    stories.slice(0, 3),
  )
  add('sampul-video-sendiri', 'Video: Delapan Detik di Atas Rel', {
    scene: 'kereta',
    leadMedia: [
      picture('kereta-sampul-video-sendiri', { mediaType: 'INTERNAL_VIDEO', publicID: 'vid-2' }),
    ],
    body: story => [
      title(story.title),
      voidBlock('internal_video', { id: 'vid-2', posterMediaID: story.leadMedia[0].id }),
      ...body(story).slice(2),
    ],
  })
  // A card shows the choices without their question, so the title is the question.
  for (const [index, scene] of ['gunungapi', 'kota', 'pasar', 'stadion', 'sekolah'].entries()) {
    add(`suara-pembaca-${index + 1}`, content.polls[index].name, {
      leadText: 'Pilih satu jawaban, lalu lihat pendapat pembaca lain.',
      scene,
      hours: 30 + index,
      storyAddOns: [addOn(content.polls[index])],
    })
  }
  add('aneka-tautan', 'Ke Mana Tautan Membawa Kita', {
    body: story => [
      title(story.title),
      ...[
        ['tulisan lain', `${site}${pathOf(ordinary)}`],
        ['profil penulis', `${site}/${writers[1].username}`],
        ['topik pilihan', `${site}/topic/jejak-garam`],
        ['halaman khusus', `${site}/page/peta?titik=5`],
        ['situs mitra', `${partner}/artikel?id=5&urut=baru`],
        ['berkas unduhan', `${partner}/berkas`],
        ['surel redaksi', 'mailto:redaksi@lorvanta.example'],
      ].map(([words, address]) => paragraph(`Buka [${words}](${address}).`)),
    ],
  })
  const wreck = createGallery('gal-mengganggu', 'jalan', ['Tikungan', 'Truk', 'Derek', 'Antrean'])
  wreck.galleryMedias[1].media.internalTags = ['IS_DISTURBING']
  add('galeri-mengganggu', 'Foto: Evakuasi Truk di Tikungan Cemara', {
    scene: 'jalan',
    leadMedia: [wreck.galleryMedias[0].media],
    storyAddOns: [addOn(wreck)],
    body: story => [title(story.title), galleryBlock(wreck), ...body(story).slice(2)],
  })
  stories.sort((a, b) => ((a.publishedAt || a.createdAt) < (b.publishedAt || b.createdAt) ? 1 : -1))
  // The menus of both interfaces link to this story.
  add('cara-sukses-menulis-di-lorvanta-1vCuZrrTxYy', 'Cara Sukses Menulis di lorvanta', {
    leadText: 'Dari ide sampai terbit, dalam tiga langkah.',
    scene: 'sekolah',
    body: story => [
      title(story.title),
      figure(story.leadMedia[0]),
      heading('1. Pilih satu hal'),
      paragraph('Tulisan yang baik menjawab satu pertanyaan. Kalau ada dua, jadikan dua tulisan.'),
      heading('2. Tulis lewat menu'),
      paragraph(
        'Buka **Menu**, lalu tekan **Buat Tulisan**. Draf tersimpan sendiri setiap kali kamu berhenti mengetik.',
      ),
      heading('3. Beri ringkasan dan kanal'),
      paragraph(
        'Tekan **Selanjutnya**, pilih kanal yang cocok, lalu terbitkan. Tulisan pertamamu diperiksa moderator lebih dulu.',
      ),
    ],
  })
}

/** The copy of a collection that the editor stores inside a story. */
const collectionCard = collections => {
  const { topics, briefSummary, ...card } = collections.find(
    ({ category }) => category === 'LORVANTAPLUS',
  )
  return card
}

const longBody = story => [
  title(story.title),
  ...Array.from({ length: 1999 }, (_, index) => {
    const minute = `${String(Math.floor(index / 60) % 24).padStart(2, '0')}.${String(index % 60).padStart(2, '0')}`
    return index % 60 === 0
      ? heading(`Pukul ${minute}`)
      : paragraph(
          `**${minute}** — Catatan ke-${index}: petugas memeriksa pos ${(index % 11) + 1} dan melaporkan keadaan aman. [Lihat peta](${site}/page/peta?titik=${index}).`,
        )
  }),
]

const guide = () =>
  [
    ['Sebelum pindah', ['Memilah barang', 'Mengemas dapur']],
    ['Hari pindah', ['Sarapan dulu', 'Memberi tanda pada kardus']],
    ['Setelah pindah', ['Mengenal tetangga']],
  ].flatMap(([part, steps]) => [
    heading(part),
    paragraph(
      'Bagian ini bisa dikerjakan pelan-pelan. Mulailah dari ruangan yang paling jarang dipakai, lalu beri waktu istirahat setiap dua jam.',
    ),
    ...steps.flatMap(step => [
      minorHeading(step),
      paragraph(
        'Sediakan tiga kotak: simpan, berikan, buang. Bila ragu lebih dari sepuluh detik, masukkan ke kotak kedua. Biasanya ada orang yang lebih membutuhkannya.',
      ),
    ]),
  ])

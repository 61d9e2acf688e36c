/** Stories by readers under their own names, without a publisher. */
export const readers = [
  {
    id: 'opini-kota',
    channel: 'opini-cerita',
    topics: ['cerita-pembaca', 'transportasi-umum'],
    scene: 'kota',
    slots: {
      hal: ['trotoar', 'taman kecil', 'halte', 'bangku umum', 'pohon peneduh', 'penyeberangan'],
      menit: [4, 40],
    },
    angles: [
      [
        'Kota yang Baik Bisa Dinilai dari {hal}-nya',
        'Saya berjalan kaki {menit} menit setiap hari dan mulai menghitung alasan untuk tetap melakukannya.',
      ],
      [
        'Surat Terbuka untuk Siapa Pun yang Memindahkan {hal} di {kota}',
        'Mohon kembalikan. Nenek saya masih duduk di tempat lama.',
      ],
      [
        'Kenapa Kita Membangun Mal Lebih Cepat daripada {hal}?',
        'Sebuah keluhan yang ditulis sambil menunggu hujan reda.',
      ],
      [
        'Seandainya Anak Kecil Merancang {kota}',
        'Semua jalan akan punya perosotan, dan itu bukan ide buruk.',
      ],
      [
        'Klakson Bukan Bahasa',
        'Setahun bersepeda ke kantor mengajari saya mendengar kota dengan cara lain.',
      ],
      [
        'Yang Hilang Setelah {hal} di Depan Rumah Ditebang atau Dibongkar',
        'Suhu naik dua derajat, tetangga turun satu percakapan.',
      ],
    ],
    paragraphs: [
      'Saya bukan ahli tata kota. Saya hanya orang yang setiap pagi berjalan dari rumah ke halte dan setiap sore kembali lewat jalan yang sama. Dari situ saya belajar bahwa kota terdiri dari hal-hal kecil.',
      'Di dekat rumah saya dulu ada {hal} yang biasa saja. Tidak ada yang memotretnya. Namun di situlah tukang koran beristirahat, anak sekolah menunggu jemputan, dan dua bapak bermain catur tanpa pernah selesai.',
      'Ketika hal itu hilang, orang-orangnya ikut menghilang. Bukan pindah, hanya tidak lagi bertemu. **Kita sering menghitung biaya membangun, jarang menghitung biaya kehilangan tempat bertemu.**',
      'Saya pernah bertanya kepada petugas yang mengawasi pekerjaan itu. Ia menjawab dengan sopan bahwa semua sesuai gambar. Saya percaya. Barangkali yang kurang adalah gambar tentang manusia yang duduk.',
      'Beberapa kota mulai mencoba cara lain. Mereka meletakkan bangku sementara, mengamati siapa yang datang, lalu membangun sesuai kebiasaan yang muncul. Murah, cepat, dan rendah hati.',
      'Kita bisa mulai dari gang sendiri. Satu pot, satu lampu, satu bangku dari kayu bekas. Tidak perlu izin untuk menyapa orang yang lewat.',
      'Saya menulis ini bukan untuk marah. Saya hanya ingin suatu hari nanti, ketika anak saya bertanya di mana ia bisa duduk, saya punya jawaban yang tidak perlu dibayar dengan segelas kopi.',
    ],
    heads: [
      'Tempat untuk tidak melakukan apa-apa',
      'Gambar yang kurang',
      'Mulai dari gang sendiri',
    ],
    quote: [
      'Kota bukan kumpulan gedung, melainkan kumpulan alasan untuk berhenti sebentar.',
      'Catatan penulis',
    ],
    list: null,
    captions: ['Sudut {kota} pada sore hari.', 'Jalan pulang yang sama setiap hari.'],
  },
  {
    id: 'perjalanan',
    channel: 'opini-cerita',
    topics: ['cerita-pembaca', 'jalan-jalan'],
    scene: 'kereta',
    slots: {
      jam: [9, 31],
      kendaraan: ['bus malam', 'kapal barang', 'kereta ekonomi', 'truk sayur', 'perahu kayu'],
      kursi: ['12A', '7D', '3C', '18B'],
    },
    angles: [
      [
        '{jam} Jam Naik {kendaraan} Menuju {kota}',
        'Saya berangkat dengan buku dan pulang dengan resep sambal dari orang asing.',
      ],
      ['Penumpang Kursi {kursi}', 'Kami tidak pernah bertukar nama, hanya bertukar jeruk.'],
      [
        'Pulang ke {kota} Setelah Enam Tahun',
        'Warungnya pindah, ibunya masih memanggil saya dengan nama kecil.',
      ],
      [
        'Pelajaran dari Sopir {kendaraan}',
        'Ia mematikan radio setiap melewati kampung yang sedang berduka.',
      ],
      [
        'Tersesat di {kota} dan Tidak Menyesal',
        'Peta di ponsel mati. Untung mulut masih bisa dipakai bertanya.',
      ],
      ['Koper yang Tertukar', 'Isinya baju bayi, satu kitab tua, dan kerupuk udang.'],
    ],
    paragraphs: [
      'Perjalanan itu dimulai dengan keterlambatan. {kendaraan} yang seharusnya berangkat pukul tujuh baru bergerak menjelang sepuluh. Tidak ada yang marah, mungkin karena semua sudah telanjur membuka bekal.',
      'Di sebelah saya duduk seorang bapak dengan topi lusuh. Ia membawa kotak kardus berlubang. Setelah dua jam, kotak itu berbunyi. Ternyata isinya anak ayam, hadiah untuk cucu pertamanya.',
      'Kami berbicara tentang hal-hal yang hanya dibicarakan dengan orang yang tidak akan ditemui lagi: uang, ayah, dan penyesalan kecil yang tidak pernah sampai ke meja makan.',
      '**Malam hari, semua orang menjadi lebih jujur.** Lampu dipadamkan, jalan menjadi gelap, dan percakapan berubah pelan seperti orang menyusun selimut.',
      'Saya sempat tertidur dan terbangun di tempat yang tidak saya kenal. Kabut menutup sawah. Seorang ibu menyodorkan teh panas lewat jendela dan menolak dibayar penuh.',
      'Ketika tiba, kami berpisah tanpa upacara. Bapak itu mengangkat kotaknya tinggi-tinggi supaya tidak terguncang. Saya melambaikan tangan kepada anak ayam, karena itu terasa lebih mudah.',
      'Sampai sekarang saya tidak tahu namanya. Namun setiap mendengar suara kecil dari dalam kardus, saya teringat bahwa dunia lebih sering baik daripada yang kita baca sebelum tidur.',
    ],
    heads: ['Kotak yang berbunyi', 'Teh panas lewat jendela', 'Berpisah tanpa upacara'],
    quote: ['Orang asing adalah teman yang belum sempat menawarkan jeruk.', 'Catatan penulis'],
    list: null,
    captions: [
      'Pemandangan dari jendela menuju {kota}.',
      'Perhentian singkat di tengah perjalanan.',
    ],
  },
  {
    id: 'kampus',
    channel: 'opini-cerita',
    topics: ['cerita-pembaca', 'pendidikan'],
    scene: 'sekolah',
    slots: {
      semester: [3, 13],
      kerja: [
        'menjaga warnet',
        'mengantar galon',
        'menulis caption',
        'melatih anak berenang',
        'menjadi figuran',
      ],
      uang: ['Rp18 ribu', 'Rp50 ribu', 'Rp7 ribu'],
    },
    angles: [
      [
        'Skripsi Semester {semester}: Surat untuk Diri Sendiri',
        'Tidak apa-apa terlambat. Kereta pun begitu, dan tetap disambut di stasiun.',
      ],
      [
        'Bertahan Sepekan dengan {uang} di {kota}',
        'Dompet tipis membuat saya mengenal semua kantin masjid.',
      ],
      [
        'Pekerjaan Pertama Saya: {kerja}',
        'Bukan cita-cita, tetapi dari sanalah saya belajar bangun tepat waktu.',
      ],
      [
        'Ditolak Tujuh Belas Kali, Diterima Sekali',
        'Saya menyimpan semua surel penolakan dalam folder bernama "pupuk".',
      ],
      [
        'Teman Sekamar yang Tidak Pernah Bertanya',
        'Ia hanya memasak nasi sedikit lebih banyak dari biasanya.',
      ],
      [
        'Apa yang Tidak Diajarkan di Kelas Wawancara Kerja',
        'Misalnya, apa yang harus dilakukan kalau sepatumu copot di lobi.',
      ],
    ],
    paragraphs: [
      'Kamar kos saya berukuran tiga kali tiga. Bila lemari dibuka, pintu tidak bisa ditutup. Di dinding ada jadwal yang saya tulis dengan spidol dan tidak pernah saya patuhi.',
      'Untuk membayar kuliah, saya bekerja {kerja}. Upahnya kecil, tetapi cukup untuk makan dan sesekali membeli buku bekas. Dari pekerjaan itu saya belajar bahwa capek dan sedih adalah dua hal yang berbeda.',
      'Pada semester {semester}, semua teman sudah mengunggah foto wisuda. Saya ikut menekan tombol suka, lalu menutup ponsel dan mencuci piring. **Tidak ada yang salah dengan piring bersih.**',
      'Dosen pembimbing saya orang yang sabar. Ia mengembalikan naskah dengan coretan merah dan satu kalimat di akhir: "Lanjutkan, ini mulai terdengar seperti kamu."',
      'Ibu menelepon setiap Minggu. Ia tidak pernah bertanya kapan lulus. Ia hanya bertanya sudah makan apa. Dari nadanya, saya tahu kedua pertanyaan itu sama.',
      'Saya belajar membuat target yang memalukan kecilnya: satu paragraf sehari, satu halaman sepekan. Ternyata hal kecil yang dikerjakan lebih besar daripada rencana besar yang difoto.',
      'Hari ini saya mengirim bab terakhir. Belum tentu diterima. Tetapi malam ini saya akan makan di warung yang ada kipas anginnya, dan memesan telur dua.',
    ],
    heads: ['Satu paragraf sehari', 'Telepon hari Minggu', 'Telur dua'],
    quote: ['Terlambat bukan lawan dari sampai.', 'Catatan penulis'],
    list: null,
    captions: ['Kampus di {kota} selepas hujan.', 'Jalan pulang menuju kos.'],
  },
  {
    id: 'dapur-ibu',
    channel: 'opini-cerita',
    topics: ['cerita-pembaca', 'resep-rumahan'],
    scene: 'makanan',
    slots: {
      masakan: [
        'sayur asem',
        'sambal goreng kentang',
        'opor',
        'ikan kuah kuning',
        'gudeg',
        'bubur manado',
      ],
      jam: ['subuh', 'magrib', 'tengah malam'],
    },
    angles: [
      [
        'Resep {masakan} Ibu yang Tidak Pernah Berhasil Saya Tiru',
        'Semua takaran sudah benar. Yang kurang ternyata suara ibu mengomel.',
      ],
      [
        'Dapur Kami Ramai Setiap {jam}',
        'Rumah boleh sempit, tetapi selalu ada tempat untuk satu orang lagi di dekat kompor.',
      ],
      [
        'Memasak {masakan} Lewat Panggilan Video',
        'Sinyal putus tepat ketika ibu menyebut berapa sendok garam.',
      ],
      ['Panci yang Lebih Tua dari Saya', 'Gagangnya diganti tiga kali. Rasanya tidak.'],
      [
        'Meja Makan dengan Satu Kursi Kosong',
        'Kami tetap menyiapkan piringnya, lalu tertawa, lalu diam sebentar.',
      ],
      [
        'Bapak Belajar Memasak {masakan} pada Usia 63',
        'Ia mencatat semuanya seperti hendak ujian.',
      ],
    ],
    paragraphs: [
      'Ibu tidak pernah menulis resep. Ia menyebut takaran dengan bahasa sendiri: segenggam, sejumput, sampai baunya pas. Ketika saya bertanya berapa gram, ia menatap saya seolah saya baru menanyakan berat doa.',
      'Setiap {jam}, dapur kami menjadi ruang rapat. Di sana diputuskan siapa mengantar adik, tagihan mana yang dibayar dulu, dan apakah bapak sudah pantas dimaafkan.',
      'Saya mencoba memasak {masakan} di kota. Bumbunya saya beli di tempat yang sama, pancinya saya bawa dari rumah. **Hasilnya enak, tetapi tidak ada yang pulang karenanya.**',
      'Barangkali rasa tidak hanya tinggal di lidah. Ia menempel pada bunyi sendok, pada televisi yang menyala terlalu keras, pada seseorang yang berteriak bahwa nasi sudah matang.',
      'Tahun lalu ibu mulai lupa. Ia menambahkan garam dua kali, lalu tidak sama sekali. Kami makan semuanya dan berkata enak. Bapak menambah tiga kali sampai perutnya sakit.',
      'Sekarang giliran saya yang berdiri di depan kompor. Ibu duduk di kursi plastik hijau, mengawasi seperti juri yang baik hati. "Kurang sedikit," katanya. Ia tidak pernah menyebut kurang apa.',
      'Saya sudah berhenti mencari takaran yang tepat. Saya memasak sambil bercerita dan membiarkan jendela terbuka. Aromanya keluar ke jalan. Itu saja sudah seperti memanggil seseorang pulang.',
    ],
    heads: ['Segenggam, sejumput', 'Rasa yang menempel pada bunyi', 'Kurang sedikit'],
    quote: ['Yang kita rindukan dari masakan ibu kadang bukan masakannya.', 'Catatan penulis'],
    list: null,
    captions: ['{masakan} buatan rumah.', 'Dapur kecil di {kota}.'],
  },
]

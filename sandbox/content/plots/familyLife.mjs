/**
 * Holds templates for health, family, home and motoring stories, where a name in braces marks a
 * gap to fill. Gaps draw on the entry's own slots, either an ascending pair of numbers or a list
 * of strings; {kota}, {narasumber} and {narasumber2} have no slot and must be supplied separately.
 * Slot names are local: hal means childhood troubles in one entry and motorcycle parts in another.
 * Each angle pairs a headline with its summary, quote pairs words with a speaker, and list pairs a
 * title with items. A quote's speaker must keep the role given in the paragraphs: in rumah,
 * {narasumber2} is the architect in both.
 */
export const familyLife = [
  {
    id: 'sehat',
    channel: 'keluarga',
    topics: ['hidup-sehat'],
    scene: 'taman',
    houses: ['lorvantasains'],
    writers: ['taufanhid', 'citramahes'],
    slots: {
      jam: [6, 8],
      keluhan: [
        'sakit punggung',
        'susah tidur',
        'mata lelah',
        'sakit kepala tegang',
        'perut kembung',
        'leher kaku',
      ],
      menit: [5, 20],
    },
    angles: [
      [
        '{keluhan} Setiap Sore? Coba Periksa Kebiasaan Ini',
        'Dokter menyebut tiga penyebab yang paling sering terlewat. Dua di antaranya gratis diperbaiki.',
      ],
      [
        'Latihan {menit} Menit untuk Mengurangi {keluhan}',
        'Bisa dilakukan di samping meja kerja tanpa berkeringat.',
      ],
      [
        'Berapa Jam Tidur yang Benar-benar Kita Butuhkan?',
        'Jawaban singkatnya {jam} jam, jawaban panjangnya bergantung pada jam bangunmu.',
      ],
      [
        'Minum Air Putih Sebelum Haus: Mitos atau Fakta?',
        'Tubuh punya alarm yang cukup baik. Masalahnya kita sering mematikannya.',
      ],
      [
        'Kapan {keluhan} Harus Dibawa ke Dokter?',
        'Ada lima tanda yang sebaiknya tidak ditunggu sampai Senin.',
      ],
      [
        'Jalan Kaki Setelah Makan: Kecil, Murah, Berpengaruh',
        'Sepuluh menit cukup untuk membantu gula darah turun lebih landai.',
      ],
    ],
    paragraphs: [
      'Tubuh jarang rusak dalam sehari. Ia memberi tanda kecil berulang kali: pegal yang sama, lelah yang sama, keluhan yang muncul pada jam yang sama. Tugas kita adalah mencatatnya sebelum menjadi kebiasaan.',
      '"Pasien sering datang membawa hasil pencarian internet setebal skripsi, tetapi lupa jam berapa ia tidur," kata {narasumber}, dokter umum di {kota}.',
      'Mulailah dari hal yang bisa diukur. Berapa lama duduk tanpa berdiri? Berapa gelas minuman manis? **Berapa malam dalam sepekan layar menjadi hal terakhir yang dilihat?**',
      'Perubahan kecil lebih mudah bertahan. Letakkan botol minum di tempat yang terlihat. Turun satu halte lebih awal. Pindahkan pengisi daya ponsel ke luar kamar.',
      'Soal obat, ikuti aturan pakai dan jangan berbagi resep. Obat yang cocok untuk tetangga bisa menjadi masalah bagi orang dengan tekanan darah atau lambung yang berbeda.',
      '{narasumber2}, fisioterapis, menyarankan tiga gerakan sederhana: membuka dada, memutar bahu, dan menekuk lutut. Lakukan masing-masing sepuluh kali setiap dua jam.',
      'Segera ke fasilitas kesehatan bila nyeri menjalar, disertai demam tinggi, sesak, atau mati rasa. Tulisan ini membantu memahami, bukan menggantikan pemeriksaan.',
    ],
    heads: ['Catat tanda kecil', 'Perubahan yang bertahan', 'Kapan harus ke dokter'],
    quote: [
      'Sehat itu bukan proyek besar. Ia kumpulan keputusan kecil sebelum tidur.',
      '{narasumber}, dokter',
    ],
    list: [
      'Tanda yang tidak boleh ditunggu',
      [
        'Nyeri dada atau sesak napas',
        'Demam lebih dari tiga hari',
        'Penglihatan tiba-tiba kabur',
        'Lemah pada satu sisi tubuh',
      ],
    ],
    captions: ['Warga berjalan pagi di taman {kota}.', 'Udara segar sebelum jam kerja.'],
  },
  {
    id: 'keluarga',
    channel: 'keluarga',
    topics: ['hidup-sehat', 'pendidikan'],
    scene: 'rumah',
    houses: ['lorvantarasa'],
    writers: ['intanpurnama', 'siskameok', 'nadiafitri'],
    slots: {
      umur: [2, 12],
      layar: [1, 3],
      hal: [
        'berbagi mainan',
        'kalah lomba',
        'takut gelap',
        'pindah sekolah',
        'punya adik baru',
        'susah makan',
      ],
    },
    angles: [
      [
        'Anak {umur} Tahun dan Urusan {hal}: Apa yang Sebaiknya Dikatakan?',
        'Kalimat pendek lebih membantu daripada nasihat panjang. Ini contohnya.',
      ],
      [
        'Membatasi Layar {layar} Jam Sehari Tanpa Perang Rumah Tangga',
        'Aturan berlaku untuk semua orang, termasuk bapak.',
      ],
      [
        'Permainan Hujan-hujanan di Dalam Rumah',
        'Bantal, lakban kertas, dan satu keranjang cucian sudah cukup untuk dua jam.',
      ],
      [
        'Ketika Anak Bertanya Soal {hal}',
        'Jawab secukupnya, lalu tanya balik. Sering kali mereka sudah punya jawabannya.',
      ],
      [
        'Ayah yang Mengambil Cuti: Cerita Tiga Keluarga di {kota}',
        'Yang paling sulit bukan popok, melainkan pertanyaan tetangga.',
      ],
      [
        'Membaca Sebelum Tidur: Sepuluh Menit yang Dikenang Lama',
        'Tidak apa-apa kalau bukunya itu-itu saja.',
      ],
    ],
    paragraphs: [
      'Setiap keluarga punya drama kecilnya sendiri. Di rumah kami, drama itu biasanya dimulai pukul setengah tujuh pagi, ketika satu kaus kaki menghilang dan semua orang saling menuduh.',
      'Menghadapi urusan {hal}, langkah pertama adalah menyebut perasaannya. "Kamu kecewa, ya?" terdengar sepele, tetapi bagi anak itu berarti ada orang dewasa yang melihat.',
      '"Anak tidak butuh orang tua yang selalu tahu. Mereka butuh orang tua yang kembali setelah marah," kata {narasumber}, psikolog anak di {kota}.',
      '**Buat aturan yang pendek dan bisa ditempel di kulkas.** Tiga baris sudah cukup. Lebih dari itu, orang tuanya sendiri yang lupa.',
      'Libatkan anak dalam pekerjaan rumah. Hasilnya mungkin tidak rapi, lantai mungkin lebih basah, tetapi rasa punya andil tumbuh dari hal seperti itu.',
      'Bila satu cara tidak berhasil, coba lagi besok dengan nada yang berbeda. {narasumber2}, guru taman kanak-kanak, menyebut pengulangan sebagai bahasa asli anak-anak.',
      'Jangan lupa merawat diri sendiri. Tidur siang dua puluh menit, kopi yang diminum selagi hangat, atau menelepon teman lama. Rumah yang tenang sering dimulai dari orang dewasa yang tidak kehabisan napas.',
    ],
    heads: ['Sebut dulu perasaannya', 'Aturan tiga baris', 'Orang tua juga perlu istirahat'],
    quote: ['Masa kecil itu pendek, tetapi gaungnya panjang.', '{narasumber}, psikolog anak'],
    list: [
      'Kalimat yang membantu',
      [
        '"Aku dengar. Ceritakan pelan-pelan."',
        '"Mau dipeluk atau mau sendiri dulu?"',
        '"Kita coba lagi besok."',
      ],
    ],
    captions: ['Rumah keluarga di pinggir {kota}.', 'Sore hari di halaman.'],
  },
  {
    id: 'rumah',
    channel: 'keluarga',
    topics: ['rumah-dan-taman'],
    scene: 'rumah',
    houses: ['linihijau'],
    writers: ['nadiafitri', 'sekararum'],
    slots: {
      tanaman: [
        'monstera',
        'kemangi',
        'pakis tanduk',
        'lidah mertua',
        'cabai rawit',
        'anggrek bulan',
      ],
      meter: [18, 60],
      biaya: ['Rp50 ribu', 'Rp200 ribu', 'Rp85 ribu', 'Rp350 ribu'],
    },
    angles: [
      [
        'Merawat {tanaman} di Rumah yang Kurang Cahaya',
        'Letakkan dekat jendela timur dan berhenti menyiram karena cemas.',
      ],
      [
        'Rumah {meter} Meter Persegi yang Terasa Lapang',
        'Triknya bukan cat putih, melainkan lantai yang kosong.',
      ],
      [
        'Kebun Kecil di Atap, Modalnya {biaya}',
        'Ember bekas, tanah gembur, dan tetangga yang bersedia menyiram saat kamu mudik.',
      ],
      [
        'Kenapa Daun {tanaman} Menguning?',
        'Terlalu banyak air lebih sering menjadi penyebab daripada terlalu sedikit.',
      ],
      [
        'Memperbaiki Atap Bocor Sebelum Musim Hujan',
        'Cari titik bocor saat siang yang terik, bukan saat badai.',
      ],
      [
        'Lemari Warisan yang Dipotong Jadi Tiga',
        'Sekarang ia menjadi rak buku, bangku, dan meja telepon yang tidak ada teleponnya.',
      ],
    ],
    paragraphs: [
      'Rumah yang nyaman jarang lahir dari belanja besar. Ia tumbuh dari keputusan kecil: menggeser kursi ke dekat jendela, melepas satu gorden, memberi tempat tetap untuk kunci.',
      '{tanaman} cocok untuk pemula karena sabar. Ia tidak marah bila lupa disiram dua hari, dan akan memberi tanda yang jelas sebelum menyerah.',
      '"Siram tanahnya, bukan jadwalnya," kata {narasumber}, pekebun rumahan di {kota}. Masukkan jari sedalam dua ruas. Bila masih lembap, tunggu lagi.',
      '**Cahaya lebih penting daripada pupuk.** Pindahkan pot sejengkal demi sejengkal sampai daunnya tampak tegak. Catat posisinya, karena arah matahari bergeser sepanjang tahun.',
      'Untuk ruang sempit, manfaatkan dinding. Rak gantung, kait sederhana, dan keranjang dapat menampung banyak barang tanpa memakan lantai. Sisakan satu dinding kosong supaya mata bisa beristirahat.',
      'Biayanya tidak harus mahal. Dengan {biaya} kamu sudah bisa mulai. Kayu palet bekas, cat sisa, dan satu sore tanpa rapat daring sering memberi hasil terbaik.',
      '{narasumber2}, arsitek, mengingatkan agar ventilasi tidak dikorbankan demi penampilan. Rumah yang bernapas baik lebih sejuk, lebih kering, dan membuat penghuninya lebih jarang bertengkar.',
    ],
    heads: [
      'Siram tanahnya, bukan jadwalnya',
      'Dinding sebagai ruang simpan',
      'Jangan korbankan udara',
    ],
    quote: [
      'Rumah bukan pajangan. Ia alat musik yang dimainkan setiap hari.',
      '{narasumber2}, arsitek',
    ],
    list: [
      'Alat yang cukup',
      ['Sekop kecil', 'Botol semprot', 'Gunting tajam', 'Sarung tangan lama'],
    ],
    captions: ['Rumah mungil dengan taman depan di {kota}.', 'Sudut hijau di teras.'],
  },
  {
    id: 'listrik',
    channel: 'otomotif',
    topics: ['kendaraan-listrik'],
    scene: 'jalan',
    houses: ['lorvantabisnis', 'linihijau'],
    writers: ['damarsetiaji', 'rizkyalam'],
    slots: {
      jarak: [180, 420],
      mobil: ['Arunika E1', 'Sagara Mini', 'Bayu Van', 'Kencana GT-E', 'Lintang City'],
      biaya: ['Rp24 ribu', 'Rp38 ribu', 'Rp61 ribu'],
      rute: ['jalur selatan', 'tanjakan Cemara', 'tol pesisir', 'jalan pegunungan'],
    },
    angles: [
      [
        'Uji Jalan {mobil}: {jarak} Kilometer Tanpa Cemas',
        'Kami melewati {rute} dengan empat penumpang dan satu pendingin minuman.',
      ],
      [
        'Biaya Mengisi Daya {mobil} dari Kosong: {biaya}',
        'Lebih murah malam hari. Ini cara menghitungnya di rumah.',
      ],
      [
        'Stasiun Pengisian Baru Dibuka di {rute}',
        'Ada enam titik, satu musala, dan penjual pisang goreng.',
      ],
      [
        'Beli {mobil} Baru atau Bekas? Periksa Baterainya Dulu',
        'Angka kesehatan baterai lebih penting daripada jarak tempuh.',
      ],
      [
        'Bengkel Kampung di {kota} Belajar Memperbaiki Motor Listrik',
        'Pelatihnya anak magang berusia 19 tahun.',
      ],
      [
        'Mudik dengan Mobil Listrik: Catatan dari {rute}',
        'Berhenti tiga kali, makan tiga kali. Ternyata pas.',
      ],
    ],
    paragraphs: [
      'Yang pertama terasa adalah sunyi. {mobil} meninggalkan parkiran tanpa suara selain kerikil di bawah ban. Dua pejalan kaki terkejut, dan kami belajar untuk lebih sering menyapa.',
      'Kami berangkat dengan baterai penuh dan rencana sederhana: melewati {rute}, makan siang, lalu pulang. Penunjuk jarak menyebut {jarak} kilometer. **Kenyataannya selisih sebelas kilometer saja.**',
      '"Tanjakan mengambil banyak, turunan mengembalikan sebagian. Seperti meminjam uang kepada teman baik," kata {narasumber}, insinyur yang menemani pengujian.',
      'Pengisian cepat memakan waktu 35 menit untuk mencapai 80 persen. Cukup untuk semangkuk mi, satu gelas teh, dan percakapan dengan pemilik mobil lain yang sama-sama menunggu.',
      'Kenyamanannya baik, terutama di baris depan. Kursi belakang agak tegak untuk perjalanan jauh. Bagasi memuat dua koper sedang, asalkan ban cadangan rela dititipkan di rumah.',
      'Soal harga, hitungannya bergantung pada pemakaian. Bila menempuh lebih dari 50 kilometer sehari, selisih biaya energi menutup cicilan lebih cepat. Bila hanya ke pasar, sepeda tetap juara.',
      '{narasumber2}, montir, menyarankan pemeriksaan rem setiap enam bulan. Karena motor membantu memperlambat, kampas jarang terpakai dan bisa berkarat diam-diam.',
    ],
    heads: ['Sunyi yang mengejutkan', '35 menit untuk semangkuk mi', 'Untuk siapa?'],
    quote: [
      'Cemas jarak itu seperti cemas naik panggung. Hilang setelah pengalaman ketiga.',
      '{narasumber}, insinyur',
    ],
    list: [
      'Sekilas {mobil}',
      ['Jarak tempuh teruji: {jarak} km', 'Pengisian cepat: 35 menit', 'Biaya sekali isi: {biaya}'],
    ],
    captions: ['{mobil} di {rute}.', 'Jalan berkelok menuju {kota}.'],
  },
  {
    id: 'motor',
    channel: 'otomotif',
    topics: ['transportasi-umum', 'kendaraan-listrik'],
    scene: 'jalan',
    houses: ['harianrel'],
    writers: ['damarsetiaji', 'ibnukhair'],
    slots: {
      umur: [12, 47],
      hal: ['rantai', 'busi', 'kampas rem', 'aki', 'ban', 'karburator'],
      km: [800, 4200],
    },
    angles: [
      [
        'Motor Berumur {umur} Tahun Ini Menempuh {km} Kilometer Tanpa Mogok',
        'Pemiliknya hanya membawa tiga kunci dan satu doa.',
      ],
      [
        'Kapan Harus Mengganti {hal}? Dengarkan Bunyinya',
        'Montir membagikan rekaman suara yang bisa kamu bandingkan.',
      ],
      [
        'Cara Aman Berkendara Saat Hujan Pertama',
        'Sepuluh menit pertama adalah yang paling licin.',
      ],
      [
        'Rute Motor Akhir Pekan dari {kota}: Kopi, Kelok, dan Angin',
        'Jaraknya tidak sampai 90 kilometer. Pulang sebelum magrib.',
      ],
      [
        'Periksa {hal} Sendiri di Rumah, Hanya Butuh Lima Menit',
        'Tidak perlu alat khusus, cukup kain bekas dan senter.',
      ],
      [
        'Pasar Suku Cadang Tua {kota} yang Buka Setiap Ahad',
        'Ada baut yang sudah tidak dibuat pabrik mana pun.',
      ],
    ],
    paragraphs: [
      'Mesin tua mengajarkan kesabaran. Ia perlu dipanaskan, didengarkan, dan sesekali dimaafkan. Sebagai gantinya, ia hampir selalu bisa diperbaiki di pinggir jalan.',
      '"Motor tidak pernah rusak tiba-tiba. Kita yang terlambat memperhatikan," kata {narasumber}, montir di {kota} yang bengkelnya hanya cukup untuk dua kendaraan.',
      'Periksa {hal} setiap bulan. Cari tanda aus, suara kasar, atau getaran yang tidak biasa. **Mengganti lebih awal selalu lebih murah daripada menunggu merusak bagian lain.**',
      'Saat hujan, kurangi kecepatan dan tambah jarak. Marka jalan dan penutup saluran jauh lebih licin daripada aspal. Rem perlahan dengan kedua tangan, jangan mendadak.',
      'Jas hujan dua potong lebih aman daripada ponco. Kain yang berkibar bisa masuk ke roda belakang. Pilih warna terang supaya pengemudi truk melihatmu lebih cepat.',
      'Untuk perjalanan jauh, berhentilah setiap 90 menit. Minum, berjalan sebentar, lihat kembali ikatan barang. {narasumber2}, penjelajah, menyebutnya "rapat dengan diri sendiri".',
      'Pulanglah sebelum terlalu lelah. Jalan yang sama akan tetap ada pekan depan, begitu juga warung kopi di tikungan ketiga.',
    ],
    heads: ['Dengarkan bunyinya', 'Berkendara saat hujan', 'Rapat dengan diri sendiri'],
    quote: ['Kendaraan paling cepat adalah yang sampai.', '{narasumber}, montir'],
    list: [
      'Alat di bawah jok',
      ['Kunci 10, 12, dan 14', 'Kain lap', 'Busi cadangan', 'Jas hujan dua potong'],
    ],
    captions: ['Jalan sepi di luar {kota}.', 'Kelokan favorit para pengendara.'],
  },
]

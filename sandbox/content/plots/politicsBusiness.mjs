/**
 * Supplies three `politik` plots followed by three `bisnis` plots, and only the last, `uang`, also
 * names `writers`. Slot keys belong to their own plot: `pos` is a list of spending areas here but
 * a number pair in the volcano plot. `{provinsi}`, like `{kota}` and the two `{narasumber}` names,
 * has no slot and must be supplied from elsewhere. Numbers rely on units written in the text:
 * `harga` 14 inside `Rp{harga}.000` reads Rp14.000, and `omzet` 12 inside `Rp{omzet} juta` reads
 * Rp12 juta, so storing full amounts would inflate them. `modal` and `gaji` already carry their
 * units, so their sentences add none.
 */
export const politicsBusiness = [
  {
    id: 'parlemen',
    channel: 'politik',
    topics: ['parlemen', 'hukum'],
    scene: 'gedung',
    houses: ['lorvantanews'],
    slots: {
      ruu: [
        'RUU Transportasi Umum',
        'RUU Perlindungan Data Warga',
        'RUU Pangan Lokal',
        'RUU Pekerja Lepas',
        'RUU Ruang Hijau',
        'RUU Kesehatan Jiwa',
      ],
      pasal: [3, 28],
      setuju: [210, 390],
      komisi: ['Komisi II', 'Komisi V', 'Komisi IX', 'Komisi XI'],
    },
    angles: [
      [
        '{ruu} Disetujui, Ini {pasal} Pasal yang Langsung Berdampak pada Warga',
        'Sebanyak {setuju} anggota menyatakan setuju. Aturan turunannya harus selesai dalam enam bulan.',
      ],
      [
        'Rapat {komisi} Berlangsung Sampai Dini Hari, {ruu} Belum Juga Selesai',
        'Perdebatan tersangkut pada satu kata: "wajib". Rapat dilanjutkan pekan depan.',
      ],
      [
        'Apa Isi {ruu}? Penjelasan Singkat untuk yang Sibuk',
        'Kami membaca seluruh naskahnya supaya kamu cukup membaca lima paragraf.',
      ],
      [
        'Warga Diundang Memberi Masukan untuk {ruu}, Begini Caranya',
        'Masukan bisa dikirim lewat surat, formulir daring, atau datang langsung ke rapat terbuka.',
      ],
      [
        '{komisi} Minta Pemerintah Jelaskan Anggaran {ruu}',
        'Angka yang diajukan dua kementerian berbeda jauh. Rapat berikutnya akan mempertemukan keduanya.',
      ],
      [
        'Di Balik Layar {ruu}: Catatan, Coretan, dan Kopi yang Tidak Habis',
        'Tim ahli bekerja di ruang tanpa jendela selama tiga bulan. Naskahnya sudah berganti 19 kali.',
      ],
    ],
    paragraphs: [
      'Ruang rapat mulai penuh sejak pukul sembilan. Di balkon, puluhan mahasiswa dan perwakilan warga mencatat dengan tekun. Beberapa di antaranya datang dengan bus malam dari luar kota.',
      '"Undang-undang yang baik bisa dijelaskan kepada tetangga dalam satu menit," kata {narasumber}, anggota {komisi}. Ia mengaku masih ada bagian yang perlu disederhanakan sebelum disahkan.',
      'Pokok aturan ini sebenarnya lugas. **Pertama, layanan dasar harus punya standar yang bisa ditagih. Kedua, warga berhak tahu alasan bila permintaannya ditolak. Ketiga, ada batas waktu untuk setiap keputusan.**',
      'Yang menjadi perdebatan adalah sanksinya. Sebagian anggota ingin denda yang tegas, sebagian lain memilih teguran bertahap. Jalan tengahnya, sanksi berlaku penuh setelah masa peralihan dua tahun.',
      '{narasumber2}, pengajar hukum tata negara, menilai naskah terakhir jauh lebih jelas daripada versi awal. Namun ia mengingatkan, pasal yang indah tidak berarti banyak tanpa orang yang menjalankannya di loket pelayanan.',
      'Pemerintah daerah menyambut dengan catatan. Mereka meminta dana pendampingan, terutama untuk kabupaten kepulauan yang biaya pelayanannya lebih mahal karena jarak.',
      'Setelah disetujui, naskah akan dirapikan bahasanya lalu dikirim untuk ditandatangani. Warga bisa membaca seluruh isinya di situs parlemen, termasuk catatan rapat dan daftar hadir.',
    ],
    heads: ['Tiga hal yang berubah', 'Sanksi masih jadi perdebatan', 'Langkah berikutnya'],
    quote: [
      'Kalau warga harus membawa ahli hukum untuk memahami haknya, yang salah bukan warganya.',
      '{narasumber2}, pengajar hukum',
    ],
    list: [
      'Cara mengikuti rapat terbuka',
      [
        'Lihat jadwal mingguan di situs parlemen',
        'Daftar sehari sebelumnya dengan kartu identitas',
        'Datang 30 menit lebih awal',
        'Tulis pertanyaan secara singkat dan sebutkan pasalnya',
      ],
    ],
    captions: [
      'Gedung parlemen pada pagi hari menjelang rapat {komisi}.',
      'Suasana rapat pembahasan {ruu}.',
    ],
  },
  {
    id: 'pilkada',
    channel: 'politik',
    topics: ['pilkada', 'kabar-daerah'],
    scene: 'gedung',
    houses: ['lorvantanews', 'kabarpesisir'],
    slots: { calon: [2, 5], tps: [320, 2900], hari: [12, 64] },
    angles: [
      [
        '{calon} Pasangan Calon Maju di {kota}, Ini Program yang Perlu Dicermati',
        'Transportasi dan air bersih menjadi tema utama. Tidak semua janji menyebut sumber dananya.',
      ],
      [
        'Debat Calon Wali Kota {kota}: Sopan, Padat, dan Sedikit Matematika',
        'Moderator meminta setiap jawaban disertai angka. Dua kali tepuk tangan penonton harus dihentikan.',
      ],
      [
        '{hari} Hari Menuju Pemungutan Suara, Gudang Logistik {kota} Mulai Sibuk',
        'Kotak suara untuk {tps} tempat pemungutan dilipat satu per satu oleh warga sekitar.',
      ],
      [
        'Pemilih Pertama di {kota} Bicara: Kami Mau Lapangan Basket dan Udara Bersih',
        'Ratusan pelajar mengikuti simulasi memilih. Surat suara tidak sah paling banyak karena terlalu bersemangat mencoblos.',
      ],
      [
        'Cara Mengecek Nama di Daftar Pemilih {kota}',
        'Cukup siapkan nomor identitas. Perbaikan data masih bisa dilakukan sampai akhir bulan.',
      ],
      [
        'Cerita Petugas TPS {kota} yang Mendaftar Bersama Tiga Generasi',
        'Nenek, ibu, dan cucu bertugas di tempat yang sama. Mereka sudah membagi jadwal makan siang.',
      ],
    ],
    paragraphs: [
      'Alun-alun {kota} tampak seperti pasar malam kecil. Ada panggung, penjual jagung bakar, dan papan besar tempat warga menempelkan harapan untuk pemimpin berikutnya. Yang paling sering muncul: jalan tidak berlubang.',
      '"Kami ingin warga memilih dengan kepala dingin dan perut kenyang," kata {narasumber}, ketua panitia setempat. Karena itu semua acara resmi selesai sebelum pukul sembilan malam.',
      'Ada {calon} pasangan yang akan bersaing. Program mereka mirip pada permukaannya: perbaikan jalan, bantuan usaha, layanan kesehatan. **Perbedaannya ada pada urutan pengerjaan dan dari mana uangnya datang.**',
      'Pengawas pemilihan mengingatkan batas sumbangan dan larangan membagi uang. Warga bisa melapor tanpa menyebut nama di depan umum. Setiap laporan harus dijawab dalam tujuh hari.',
      '{narasumber2}, peneliti pemilu, menyarankan pemilih menyiapkan tiga pertanyaan saja: apa yang akan dikerjakan pada seratus hari pertama, berapa biayanya, dan apa yang akan ditunda.',
      'Logistik menjadi pekerjaan yang jarang terlihat. Surat suara untuk pulau terjauh berangkat lebih dulu dengan kapal, dibungkus plastik tiga lapis, ditemani dua petugas dan termos kopi.',
      'Hasil penghitungan akan ditempel di setiap tempat pemungutan suara dan difoto oleh saksi. Warga boleh ikut memotret. Semakin banyak mata, semakin sedikit ruang untuk curiga.',
    ],
    heads: [
      'Program mirip, caranya berbeda',
      'Tiga pertanyaan untuk calon',
      'Menjaga suara setelah dicoblos',
    ],
    quote: [
      'Janji paling jujur biasanya yang menyebut apa yang tidak sanggup dikerjakan.',
      '{narasumber2}, peneliti pemilu',
    ],
    list: [
      'Yang dibawa ke TPS',
      [
        'Kartu identitas',
        'Surat pemberitahuan, bila sudah diterima',
        'Kacamata baca',
        'Kesabaran sekitar dua puluh menit',
      ],
    ],
    captions: [
      'Balai kota {kota} menjelang pemilihan.',
      'Warga {kota} mengikuti simulasi memilih.',
    ],
  },
  {
    id: 'anggaran',
    channel: 'politik',
    topics: ['parlemen', 'keuangan-keluarga'],
    scene: 'gedung',
    houses: ['lorvantabisnis', 'lorvantanews'],
    slots: {
      persen: [3, 19],
      pos: ['pendidikan', 'kesehatan', 'jalan desa', 'air bersih', 'riset', 'perlindungan sosial'],
      desa: [120, 940],
    },
    angles: [
      [
        'Anggaran {pos} Naik {persen} Persen Tahun Depan, Siapa yang Merasakan?',
        'Kenaikan terbesar diarahkan ke daerah yang layanannya paling tertinggal.',
      ],
      [
        'Membaca Anggaran Negara Seperti Membaca Struk Belanja',
        'Kami membagi triliunan rupiah menjadi seratus ribu rupiah supaya lebih mudah dibayangkan.',
      ],
      [
        'Pemerintah dan Parlemen Sepakat Geser Dana untuk {pos}',
        'Dana diambil dari belanja rapat dan perjalanan dinas. {desa} desa masuk daftar pertama.',
      ],
      [
        'Apa yang Dipotong Supaya Dana {pos} Bisa Naik?',
        'Setiap kenaikan punya pasangan. Kali ini giliran gedung baru yang menunggu.',
      ],
      [
        'Kepala Desa di {provinsi} Menghitung Ulang Rencana Setelah Dana {pos} Berubah',
        'Jembatan kecil bisa dibangun lebih cepat, lampu jalan harus menunggu.',
      ],
      [
        'Sidang Anggaran Hari Keempat: Tiga Kesepakatan, Satu Penundaan',
        'Pembahasan soal {pos} selesai lebih awal dari jadwal.',
      ],
    ],
    paragraphs: [
      'Bayangkan seluruh anggaran negara adalah uang Rp100.000. Sekitar seperlimanya pergi ke pendidikan, sebagian besar untuk gaji guru dan sekolah. Sisanya dibagi untuk kesehatan, jalan, pertahanan, bunga utang, dan puluhan pos lain.',
      'Tahun depan, porsi untuk {pos} bertambah {persen} persen. Kedengarannya kecil, tetapi bagi satu kabupaten bisa berarti tiga puskesmas yang buka malam hari atau puluhan kilometer jalan yang tidak lagi berlumpur.',
      '"Kami tidak mencetak uang baru. Kami memindahkan kursi di ruangan yang sama," kata {narasumber}, pejabat yang menyusun rancangan itu, dalam penjelasan selama dua jam.',
      '{narasumber2}, ekonom, menilai arahnya tepat tetapi pelaksanaannya perlu dikawal. **Masalah klasiknya bukan kurang dana, melainkan dana yang baru cair pada bulan Oktober.**',
      'Di {kota}, pemerintah setempat sudah menyiapkan daftar pekerjaan yang bisa dimulai sejak Januari. Daftar itu ditempel di balai warga lengkap dengan nama penanggung jawab dan nomor teleponnya.',
      'Utang tetap menjadi pertanyaan. Pemerintah berjanji menjaga selisih antara pendapatan dan belanja di bawah batas aman. Parlemen meminta laporan setiap tiga bulan, bukan setahun sekali.',
      'Warga bisa ikut memeriksa. Data belanja daerah kini diterbitkan dalam bentuk tabel yang bisa diunduh. Beberapa kelompok mahasiswa bahkan mengubahnya menjadi peta yang mudah dibaca.',
    ],
    heads: [
      'Seratus ribu rupiah dibagi ke mana',
      'Dana cepat, pekerjaan tepat',
      'Cara ikut memeriksa',
    ],
    quote: [
      'Anggaran adalah surat cinta yang ditulis dengan angka. Dari situ terlihat siapa yang benar-benar dipikirkan.',
      '{narasumber2}, ekonom',
    ],
    list: [
      'Istilah yang sering muncul',
      [
        'Defisit: belanja lebih besar daripada pendapatan',
        'Transfer daerah: uang pusat yang dikelola pemerintah setempat',
        'Belanja modal: untuk barang yang dipakai bertahun-tahun',
      ],
    ],
    captions: [
      'Gedung tempat rancangan anggaran dibahas.',
      'Papan rencana pembangunan di balai warga {kota}.',
    ],
  },
  {
    id: 'pangan',
    channel: 'bisnis',
    topics: ['harga-pangan', 'keuangan-keluarga'],
    scene: 'pasar',
    houses: ['lorvantabisnis', 'dapurnusantara'],
    slots: {
      bahan: ['Cabai', 'Beras', 'Bawang Merah', 'Telur', 'Minyak Goreng', 'Daging Ayam'],
      harga: [14, 68],
      turun: [4, 22],
    },
    angles: [
      [
        'Harga {bahan} di {kota} Turun {turun} Persen, Pedagang Ikut Lega',
        'Pasokan dari tiga kabupaten datang bersamaan. Harga diperkirakan bertahan sampai akhir bulan.',
      ],
      [
        '{bahan} Tembus Rp{harga}.000 per Kilogram, Warung Mulai Menakar Ulang',
        'Hujan membuat panen mundur dua pekan. Sebagian warung memilih mengecilkan porsi daripada menaikkan harga.',
      ],
      [
        'Kenapa {bahan} Mahal di Pasar tapi Murah di Kebun?',
        'Kami mengikuti satu karung dari ladang sampai meja dapur. Harganya berganti lima kali.',
      ],
      [
        'Belanja Rp100.000 di Pasar {kota}, Dapat Apa Saja?',
        'Cukup untuk makan dua hari bagi keluarga kecil, asal datang sebelum pukul enam.',
      ],
      [
        'Gudang Dingin Baru di {provinsi} Bikin {bahan} Tahan Dua Kali Lebih Lama',
        'Petani tidak lagi terpaksa menjual pada hari panen. Sewanya dibayar setelah barang laku.',
      ],
      [
        'Ibu-ibu {kota} Membeli {bahan} Langsung dari Petani, Begini Hitungannya',
        'Pesanan dikumpulkan setiap Selasa malam. Selisihnya bisa untuk membayar listrik.',
      ],
    ],
    paragraphs: [
      'Lampu pasar masih menyala ketika truk pertama datang. Karung diturunkan cepat, ditimbang, lalu dipindahkan ke lapak. Dalam satu jam, harga hari itu sudah terbentuk tanpa rapat dan tanpa papan pengumuman.',
      '"Pembeli bertanya harga, saya bertanya kabar hujan," kata {narasumber}, pedagang yang sudah 26 tahun menempati lapak yang sama. Baginya, langit adalah laporan keuangan paling jujur.',
      'Catatan kami di empat pasar menunjukkan selisih harga antarkota masih lebar. **Ongkos angkut menyumbang hampir sepertiga harga akhir**, lebih besar daripada keuntungan petaninya.',
      'Dinas perdagangan menyiapkan operasi pasar bila harga naik lebih dari sepuluh persen dalam sepekan. Stok di gudang disebut cukup untuk tiga bulan, dengan catatan cuaca tidak berubah tiba-tiba.',
      '{narasumber2}, peneliti pertanian, menyarankan informasi tanam dibuka lebih luas. Ketika semua petani menanam hal yang sama pada waktu yang sama, harga pasti jatuh saat panen dan melonjak setelahnya.',
      'Di dapur rumah, siasatnya beragam. Ada yang menanam di pot, ada yang membeli bersama tetangga, ada pula yang mengganti menu. Yang jarang berkurang justru kerupuk.',
      'Pedagang memperkirakan harga stabil sampai dua pekan ke depan. Selebihnya bergantung pada jalan pegunungan yang rawan longsor dan jadwal kapal yang sering mundur karena ombak.',
    ],
    heads: [
      'Harga ditentukan sebelum subuh',
      'Ongkos jalan lebih besar dari untung petani',
      'Siasat dapur',
    ],
    quote: [
      'Petani menjual hasil panen, pedagang menjual waktu. Yang mahal biasanya yang kedua.',
      '{narasumber}, pedagang pasar',
    ],
    list: [
      'Cara belanja lebih hemat',
      [
        'Datang sebelum pukul enam atau setelah pukul sepuluh',
        'Beli yang sedang panen, bukan yang sedang ramai dibicarakan',
        'Simpan bumbu dalam bentuk beku',
        'Bagi belanjaan besar dengan tetangga',
      ],
    ],
    captions: [
      'Lapak sayur di pasar {kota} menjelang subuh.',
      'Pedagang menata dagangan di {kota}.',
    ],
  },
  {
    id: 'umkm',
    channel: 'bisnis',
    topics: ['usaha-kecil'],
    scene: 'toko',
    houses: ['lorvantabisnis'],
    slots: {
      usaha: [
        'keripik pisang',
        'sepatu kulit',
        'sabun rempah',
        'tas anyaman',
        'kopi giling',
        'mainan kayu',
      ],
      modal: ['Rp400 ribu', 'Rp1,5 juta', 'Rp3 juta', 'Rp750 ribu'],
      pekerja: [3, 38],
      omzet: [12, 95],
    },
    angles: [
      [
        'Berawal dari {modal}, Usaha {usaha} di {kota} Kini Punya {pekerja} Pekerja',
        'Pemiliknya menolak tumbuh terlalu cepat. Setiap orang baru dilatih sebulan penuh.',
      ],
      [
        'Cara Menghitung Harga Jual {usaha} Supaya Tidak Tekor Diam-diam',
        'Banyak pemilik usaha lupa menggaji dirinya sendiri. Padahal itu biaya paling penting.',
      ],
      [
        '{usaha} Asal {kota} Tembus Pasar Luar Negeri Lewat Pameran Kecil',
        'Pesanan pertama hanya dua kardus. Sekarang mereka mengirim satu kontainer per musim.',
      ],
      [
        'Tiga Kali Bangkrut, Perajin {usaha} Ini Belajar dari Buku Catatan Kasir',
        'Kesalahannya selalu sama: menyimpan uang usaha di dompet rumah.',
      ],
      [
        'Pinjaman Tanpa Jaminan untuk Usaha Kecil di {provinsi}, Ini Syaratnya',
        'Plafonnya kecil, tetapi cair dalam tiga hari. Ada masa tenggang dua bulan.',
      ],
      [
        'Satu Gang di {kota} Hidup dari {usaha}',
        'Ada yang memotong, menjahit, mengemas, dan mengantar. Upahnya dibagi setiap Sabtu sore.',
      ],
    ],
    paragraphs: [
      'Ruang kerjanya hanya seluas garasi. Satu meja panjang, dua kipas angin, dan radio yang selalu menyala. Dari sinilah setiap hari keluar puluhan paket dengan tulisan tangan di kartunya.',
      '"Saya tidak punya rahasia. Saya hanya mencatat," kata {narasumber}, pemilik usaha {usaha} itu, sambil menunjukkan buku tebal yang sampulnya sudah dilakban tiga kali.',
      'Modal awalnya {modal}. Uang itu dipakai membeli bahan untuk sepekan, bukan peralatan. Alat dipinjam dari tetangga dan dibayar dengan produk pertama yang jadi.',
      'Omzetnya kini sekitar Rp{omzet} juta sebulan. **Separuhnya langsung dipisah untuk bahan dan upah**, sepersepuluh untuk dana darurat, sisanya baru boleh disebut keuntungan.',
      'Penjualan daring membantu, tetapi pelanggan setia justru datang dari pasar Minggu. Mereka bisa mencoba, bertanya, dan menawar sedikit. Foto yang bagus membawa orang datang sekali; barang yang bagus membawa mereka kembali.',
      '{narasumber2}, pendamping usaha kecil, menyebut kesalahan paling umum adalah menambah produk baru saat produk lama belum stabil. "Satu barang yang dicari orang lebih baik daripada sepuluh yang ditawarkan," ujarnya.',
      'Rencana berikutnya sederhana: mengganti atap yang bocor dan membeli mesin kedua. Soal cabang, pemiliknya menggeleng. Ia ingin tetap bisa makan siang bersama semua pekerjanya.',
    ],
    heads: [
      'Mulai dari bahan, bukan alat',
      'Pisahkan uang rumah dan uang usaha',
      'Tumbuh pelan juga rencana',
    ],
    quote: [
      'Untung itu bukan uang di laci. Untung itu yang tersisa setelah semua orang dibayar.',
      '{narasumber}, pemilik usaha',
    ],
    list: [
      'Buku kas paling sederhana',
      [
        'Catat uang masuk pada hari yang sama',
        'Simpan setiap nota, sekecil apa pun',
        'Gaji diri sendiri dengan jumlah tetap',
        'Periksa stok setiap akhir pekan',
      ],
    ],
    captions: [
      'Toko kecil tempat {usaha} dijual di {kota}.',
      'Bengkel kerja di sebuah gang di {kota}.',
    ],
  },
  {
    id: 'uang',
    channel: 'bisnis',
    topics: ['keuangan-keluarga'],
    scene: 'rumah',
    houses: ['lorvantabisnis'],
    writers: ['wulansasmita', 'hafizlubis'],
    slots: {
      gaji: ['Rp3,5 juta', 'Rp5 juta', 'Rp7 juta', 'Rp9 juta'],
      bulan: [3, 12],
      anak: ['tanpa anak', 'dengan satu anak', 'dengan dua anak', 'dengan orang tua'],
    },
    angles: [
      [
        'Gaji {gaji}, Hidup {anak}: Contoh Anggaran yang Masuk Akal',
        'Tidak ada kolom "kopi dilarang". Yang ada hanya urutan mana yang dibayar lebih dulu.',
      ],
      [
        'Berapa Dana Darurat yang Cukup? Jawabannya Tidak Selalu {bulan} Bulan',
        'Besarnya bergantung pada siapa yang ikut makan dari dapurmu.',
      ],
      [
        'Cara Melunasi Cicilan Tanpa Menjual Kebahagiaan',
        'Mulai dari utang terkecil atau bunga terbesar? Dua-duanya benar, untuk orang yang berbeda.',
      ],
      [
        'Mengajari Anak Soal Uang dengan Tiga Toples',
        'Satu untuk belanja, satu untuk ditabung, satu untuk orang lain. Ukurannya boleh berbeda.',
      ],
      [
        'Asuransi, Tabungan, atau Emas? Urutan yang Sering Terbalik',
        'Lindungi penghasilan dulu, baru pikirkan pertumbuhan.',
      ],
      [
        'Rapat Keuangan Keluarga 30 Menit yang Tidak Berakhir dengan Bertengkar',
        'Siapkan camilan, matikan televisi, dan mulai dari hal yang sudah berhasil.',
      ],
    ],
    paragraphs: [
      'Sebagian besar masalah uang di rumah bukan soal jumlah, melainkan soal kejutan. Motor mogok, anak demam, undangan tiga sekaligus. Anggaran yang baik memberi tempat untuk kejutan sebelum kejutan itu datang.',
      'Mulailah dengan tiga angka: uang yang pasti masuk, uang yang pasti keluar, dan sisanya. Tulis di kertas, bukan di kepala. **Kepala kita terlalu ramah kepada diri sendiri.**',
      'Untuk penghasilan {gaji}, bagian makan dan transportasi biasanya menghabiskan separuh. Itu wajar. Yang perlu dicari adalah kebocoran kecil yang berulang: biaya layanan, langganan yang terlupa, belanja karena diskon.',
      '"Jangan bandingkan tabunganmu dengan orang lain. Bandingkan dengan bulan lalu," kata {narasumber}, perencana keuangan yang setiap Sabtu membuka konsultasi gratis di balai warga {kota}.',
      'Dana darurat tidak harus langsung penuh. Simpan seharga satu kunjungan dokter dulu, lalu satu kali servis motor, lalu satu bulan belanja. Setiap tingkat memberi rasa aman yang berbeda.',
      'Soal utang, jujurlah sejak awal. Tulis semua cicilan beserta bunganya dan tempel di dalam lemari. Begitu satu lunas, coret dengan spidol tebal. Keluarga yang merayakan hal kecil biasanya lebih tahan menghadapi hal besar.',
      'Terakhir, sisakan sedikit untuk senang-senang. Anggaran yang terlalu ketat mirip diet ekstrem: bertahan dua pekan, lalu berakhir di etalase kue.',
    ],
    heads: ['Tiga angka pertama', 'Dana darurat bertingkat', 'Sisakan ruang untuk senang'],
    quote: [
      'Menabung itu bukan menahan diri. Menabung itu mengirim hadiah kepada diri sendiri bulan depan.',
      '{narasumber}, perencana keuangan',
    ],
    list: [
      'Urutan yang disarankan',
      [
        'Bayar kebutuhan pokok',
        'Sisihkan dana darurat, berapa pun',
        'Cicil utang berbunga tinggi',
        'Baru pikirkan investasi',
      ],
    ],
    captions: ['Rumah kecil, rencana besar.', 'Suasana kampung di {kota} pada sore hari.'],
  },
]

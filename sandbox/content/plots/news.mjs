/**
 * Supplies five news plots as plain data, which the index spreads in ahead of the other groups. A
 * placeholder takes its name from a key in the same plot's `slots`, so renaming a key means
 * changing the headlines, leads, paragraphs and captions that use it. `{kota}`, `{narasumber}` and
 * `{narasumber2}` appear in no `slots` here, so their values must come from elsewhere. A slot
 * holds either a list of phrases or two ascending numbers, such as `jiwa` with 140 and 890. Each
 * quote credits the same placeholder and role as the paragraphs: in `banjir`, `{narasumber2}`
 * teaches hydrology in both, so swapping the two would contradict the story.
 */
export const news = [
  {
    id: 'gunung',
    channel: 'news',
    topics: ['gunung-sanggara', 'siaga-bencana'],
    scene: 'gunungapi',
    houses: ['lorvantanews', 'suaralereng'],
    slots: {
      desa: ['Sumberwaras', 'Tegalwangi', 'Kedungsari', 'Ngadirejo Atas', 'Wanadadi', 'Girimulyo'],
      kolom: [600, 2400],
      jiwa: [140, 890],
      pos: [3, 11],
      tunggu: ['dua hari', 'tiga hari', 'sepekan'],
    },
    angles: [
      [
        'Gunung Sanggara Muntahkan Abu Setinggi {kolom} Meter, Warga {desa} Mengungsi',
        'Kolom abu terlihat jelas dari {kota} sejak pagi. Sedikitnya {jiwa} warga {desa} dipindahkan ke tempat yang lebih aman sebelum siang.',
      ],
      [
        'Status Sanggara Naik ke Siaga, Jalur Pendakian Ditutup Total',
        'Pos pengamatan mencatat gempa dangkal yang makin rapat. Pendaki yang masih di atas diminta turun lewat jalur timur.',
      ],
      [
        'Semalam di Pengungsian {desa}: Kasur Tipis, Teh Hangat, dan Kabar dari Atas',
        'Balai desa menampung {jiwa} orang. Sebagian besar petani sayur yang baru saja menanam.',
      ],
      [
        'Hujan Abu Tipis Turun di {kota}, Sekolah Bagikan Masker',
        'Jarak pandang di jalan utama turun sampai 200 meter. Pengendara diminta menyalakan lampu dan mengurangi kecepatan.',
      ],
      [
        'Petani {desa} Mulai Kembali ke Ladang, Radius Empat Kilometer Tetap Kosong',
        'Setelah {tunggu} tanpa letusan, warga boleh pulang pada siang hari. Malam harinya mereka tetap tidur di posko.',
      ],
      [
        'Mengapa Sanggara Meletus Lagi? Ini Penjelasan Ahli Gunung Api',
        'Tekanan gas yang naik sejak bulan lalu menjadi petunjuk pertama. Letusan kecil justru bisa mengurangi risiko yang lebih besar.',
      ],
    ],
    paragraphs: [
      'Petugas pos pengamatan mencatat {pos} kali letusan dalam enam jam terakhir. Abu bergerak ke arah barat daya, mengikuti angin yang bertiup cukup kencang di ketinggian tiga kilometer. Kaca jendela rumah di lereng atas sempat bergetar, tetapi tidak ada laporan bangunan rusak.',
      '"Yang kami minta sederhana: jangan masuk radius empat kilometer, dan jangan menunggu sampai takut baru turun," kata {narasumber}, kepala pos pengamatan, saat ditemui di ruang seismograf yang dindingnya penuh kertas grafik.',
      'Di balai desa, relawan membagi ruangan menjadi tiga: lansia dan bayi di dekat dapur, keluarga di tengah, dan pemuda di teras. Air bersih datang dengan truk tangki dua kali sehari. **Kebutuhan paling mendesak adalah selimut, popok, dan obat batuk.**',
      'Sebagian warga memilih pulang sebentar untuk memberi makan ternak. Pemerintah desa membuat jadwal bergilir agar mereka pergi berkelompok, ditemani petugas yang membawa radio. Semua harus sudah turun sebelum pukul tiga sore, ketika kabut biasanya menutup jalan.',
      'Sanggara termasuk gunung yang rajin memberi tanda. Catatan pos menunjukkan gempa dangkal hampir selalu naik beberapa hari sebelum letusan. Tanda itu yang membuat pengungsian kali ini bisa selesai sebelum abu pertama jatuh.',
      '{narasumber2}, petani kol berusia 54 tahun, sudah tiga kali mengungsi seumur hidupnya. Ia hafal apa yang harus dibawa: surat tanah, obat tekanan darah, dan radio kecil. "Kol bisa ditanam lagi," katanya sambil tertawa pelan.',
      'Hujan yang diperkirakan turun malam ini menjadi perhatian tersendiri. Abu yang menumpuk di hulu bisa terbawa air dan menjadi lahar dingin. Warga di sepanjang Kali Putih diminta tidak menambang pasir sampai ada pemberitahuan berikutnya.',
      'Penerbangan dari bandara terdekat masih berjalan normal, walau dua jadwal digeser untuk menghindari jalur abu. Penumpang disarankan memeriksa jadwal sebelum berangkat.',
      'Pemerintah kabupaten menyiapkan dana darurat untuk dua pekan ke depan. Bantuan dari luar daerah bisa disalurkan lewat posko utama di {kota}, bukan langsung ke titik pengungsian, supaya pembagiannya merata.',
    ],
    heads: [
      'Radius aman masih empat kilometer',
      'Yang dibutuhkan di posko',
      'Waspada lahar dingin',
    ],
    quote: [
      'Gunung ini tidak pernah berbohong. Kita saja yang kadang malas mendengar.',
      '{narasumber}, kepala pos pengamatan',
    ],
    list: [
      'Yang perlu disiapkan warga lereng',
      [
        'Masker dan kacamata pelindung untuk setiap anggota keluarga',
        'Surat penting dalam kantong kedap air',
        'Obat rutin untuk tujuh hari',
        'Senter, radio, dan baterai cadangan',
      ],
    ],
    captions: [
      'Kolom abu Gunung Sanggara terlihat dari jalan raya menuju {kota}.',
      'Lereng selatan Sanggara pada pagi hari.',
    ],
  },
  {
    id: 'banjir',
    channel: 'news',
    topics: ['siaga-bencana', 'kabar-daerah'],
    scene: 'sungai',
    houses: ['lorvantanews', 'kabarpesisir'],
    slots: {
      kali: [
        'Kali Winong',
        'Kali Sadang',
        'Sungai Batara',
        'Kali Jenar',
        'Sungai Ranu',
        'Kali Lamat',
      ],
      dalam: [40, 160],
      rumah: [80, 640],
      pompa: [4, 14],
    },
    angles: [
      [
        '{kali} Meluap, {rumah} Rumah di {kota} Terendam',
        'Air masuk ke permukiman menjelang subuh setelah hujan turun enam jam tanpa jeda. Ketinggian air di titik terendah mencapai {dalam} sentimeter.',
      ],
      [
        'Banjir {kota} Mulai Surut, Warga Berebut Sinar Matahari untuk Menjemur Kasur',
        'Sebanyak {pompa} pompa bekerja sejak malam. Jalan utama sudah bisa dilalui kendaraan roda empat.',
      ],
      [
        'Kenapa {kota} Selalu Banjir di Titik yang Sama?',
        'Peta lama menunjukkan kawasan itu dulunya rawa penampung air. Kini hanya tersisa satu kolam di belakang terminal.',
      ],
      [
        'Perahu Karet, Nasi Bungkus, dan Grup Pesan: Cara Warga {kota} Saling Jaga',
        'Sebelum bantuan resmi tiba, tetangga sudah lebih dulu mendata siapa yang sakit dan siapa yang sendirian.',
      ],
      [
        'Tanggul {kali} Diperbaiki, Target Rampung Sebelum Puncak Musim Hujan',
        'Pekerja menambal tiga titik yang bocor dengan batu dan bambu. Perbaikan permanen menunggu air benar-benar turun.',
      ],
      [
        'Sekolah di Tepi {kali} Belajar di Lantai Dua untuk Sementara',
        'Meja dan buku diselamatkan guru pada malam hari. Ujian tengah semester digeser sepekan.',
      ],
    ],
    paragraphs: [
      'Hujan sebenarnya sudah reda ketika air mulai naik. Kiriman dari hulu datang tiga jam kemudian, saat sebagian besar warga baru saja tertidur. Pengeras suara masjid menjadi alarm pertama yang terdengar di tiga kampung.',
      '"Kami pindahkan motor dulu, baru sadar kulkas sudah mengambang," kata {narasumber}, warga yang rumahnya hanya terpaut dua gang dari bantaran. Ia mengungsi ke rumah saudaranya bersama dua anak dan seekor kucing.',
      'Dinas pekerjaan umum menurunkan {pompa} pompa ke titik terendah. Air dibuang ke saluran sisi timur yang masih mampu menampung. **Petugas memperkirakan genangan habis dalam satu sampai dua hari** bila tidak ada hujan susulan.',
      'Puskesmas keliling melayani warga di halaman kantor kelurahan. Keluhan paling banyak adalah gatal, luka kecil di kaki, dan batuk. Dokter mengingatkan warga memakai alas kaki saat membersihkan rumah, karena lumpur menyembunyikan pecahan kaca.',
      'Persoalannya tidak hanya curah hujan. Dalam sepuluh tahun terakhir, lahan terbuka di hulu berkurang hampir sepertiga. Air yang dulu meresap kini langsung lari ke sungai, membawa lumpur yang membuat dasar sungai makin dangkal.',
      '{narasumber2}, pengajar hidrologi, menyebut pompa sebagai obat penurun demam. "Panasnya turun, penyakitnya masih ada. Kota ini butuh tempat untuk air, bukan hanya jalan untuk air," ujarnya.',
      'Warga sudah punya cara sendiri. Di setiap gang ada papan kecil berisi tiga nomor: ketua RT, pemilik perahu, dan bidan. Papan itu dicat ulang setiap akhir September, sebelum hujan besar biasanya datang.',
      'Lalu lintas menuju pasar induk dialihkan lewat jalan lingkar. Pedagang sayur tetap berjualan di trotoar yang lebih tinggi, dengan harga yang menurut pembeli masih wajar.',
    ],
    heads: [
      'Air kiriman datang setelah hujan reda',
      'Pekerjaan rumah di hulu',
      'Bantuan dan layanan kesehatan',
    ],
    quote: [
      'Air selalu ingat jalannya. Kita yang lupa pernah mengambilnya.',
      '{narasumber2}, pengajar hidrologi',
    ],
    list: [
      'Nomor yang perlu disimpan',
      [
        'Posko banjir kecamatan, buka 24 jam',
        'Ambulans kelurahan',
        'Gangguan listrik, untuk mematikan aliran di rumah yang terendam',
      ],
    ],
    captions: [
      'Permukiman di tepi {kali} setelah air mulai surut.',
      'Warga menyeberang dengan perahu di {kota}.',
    ],
  },
  {
    id: 'kereta',
    channel: 'news',
    topics: ['transportasi-umum', 'kabar-daerah'],
    scene: 'kereta',
    houses: ['harianrel', 'lorvantanews'],
    slots: {
      jalur: [
        'lintas selatan',
        'lintas utara',
        'lingkar kota',
        'pesisir timur',
        'kaki gunung',
        'pelabuhan lama',
      ],
      menit: [18, 75],
      tarif: ['Rp5.000', 'Rp8.000', 'Rp12.000', 'Rp15.000'],
      penumpang: [1200, 9800],
    },
    angles: [
      [
        'Kereta {jalur} Beroperasi Lagi Setelah 40 Tahun, Tiket Pertama Ludes dalam Satu Jam',
        'Stasiun tua di {kota} kembali ramai. Perjalanan yang dulu memakan setengah hari kini cukup {menit} menit.',
      ],
      [
        'Naik Kereta {jalur} dari {kota}: Jadwal, Tarif, dan Kursi Terbaik',
        'Tarif mulai {tarif} dan bisa dibayar dengan kartu apa saja. Duduklah di sisi kiri bila ingin melihat laut.',
      ],
      [
        'Penumpang {jalur} Tembus {penumpang} Orang Sehari, Rangkaian Ditambah',
        'Operator menambah dua perjalanan pada jam berangkat kerja mulai Senin depan.',
      ],
      [
        'Perlintasan Sebidang di {kota} Ditutup Bertahap, Warga Minta Jembatan Dulu',
        'Penutupan akan memotong jalan pintas yang dipakai ratusan murid setiap pagi.',
      ],
      [
        'Cerita Penjaga Palang Pintu {kota}: 31 Tahun Menghafal Suara Kereta',
        'Ia bisa menebak nomor lokomotif dari getaran rel, dua menit sebelum sirene berbunyi.',
      ],
      [
        'Jalur {jalur} Dapat Gerbong Sepeda, Ini Aturan Mainnya',
        'Setiap rangkaian memuat 12 sepeda. Sepeda lipat tetap boleh masuk gerbong biasa.',
      ],
    ],
    paragraphs: [
      'Pukul lima pagi, peron sudah penuh oleh pedagang yang membawa keranjang sayur dan pekerja yang masih mengantuk. Rangkaian berangkat tepat waktu, disambut tepuk tangan anak-anak yang sengaja datang untuk melambai.',
      '"Dulu saya pulang kampung naik kereta ini bersama bapak. Hari ini saya ajak cucu," kata {narasumber}, 67 tahun, yang memilih gerbong paling belakang supaya bisa melihat rel menjauh.',
      'Perjalanan dari ujung ke ujung memakan waktu {menit} menit. Kereta berhenti di sembilan stasiun, tiga di antaranya bangunan lama yang dipugar tanpa mengubah lantai dan langit-langitnya.',
      'Tarif ditetapkan {tarif} untuk jarak terjauh. **Pelajar dan lansia membayar setengahnya.** Pembayaran memakai kartu transportasi kota, dompet digital, atau tunai di loket yang masih dijaga manusia.',
      'Pembukaan kembali jalur ini tidak lepas dari masalah. Beberapa kios di atas bekas rel harus pindah. Pemerintah kota menyediakan deretan lapak baru di samping stasiun dan membebaskan sewanya selama satu tahun.',
      '{narasumber2}, peneliti transportasi, mengingatkan bahwa kereta hanya sebaik jalan kaki menuju stasiunnya. "Kalau trotoarnya putus, orang akan kembali ke motor," ujarnya. Ia menyarankan angkutan pengumpan setiap sepuluh menit.',
      'Pada jam sibuk, kursi habis dalam dua stasiun pertama. Operator menambah gelang pegangan dan memperlebar area berdiri. Penyejuk udara disetel sedikit lebih hangat setelah banyak keluhan kedinginan di pagi hari.',
      'Tahun depan, jalur direncanakan memanjang 14 kilometer lagi. Studi lahannya sudah selesai, sementara dananya masih dibahas. Untuk sekarang, warga cukup senang bisa membaca koran sampai tujuan.',
    ],
    heads: ['Dari bekas rel menjadi jalur harian', 'Cara membayar', 'Rencana tahun depan'],
    quote: [
      'Kereta mengajari kita satu hal: datang tepat waktu itu bentuk sopan santun.',
      '{narasumber}, penumpang',
    ],
    list: [
      'Tips naik pada jam sibuk',
      [
        'Datang sepuluh menit lebih awal dan berdiri di tanda tengah peron',
        'Gerbong tiga biasanya paling longgar',
        'Simpan ransel di depan dada',
        'Dahulukan penumpang yang turun',
      ],
    ],
    captions: [
      'Rangkaian {jalur} melintas di pinggir {kota}.',
      'Stasiun lama {kota} setelah dipugar.',
    ],
  },
  {
    id: 'sekolah',
    channel: 'news',
    topics: ['pendidikan', 'kabar-daerah'],
    scene: 'sekolah',
    houses: ['penakampus', 'lorvantanews'],
    slots: {
      sekolah: [
        'SD Negeri 3 Tanjung Asri',
        'SMP Bukit Harapan',
        'SMK Bahari Nusa',
        'SD Lembah Cendana',
        'SMA Negeri 2 Wiralaga',
        'SD Inpres Oelbanu',
      ],
      murid: [38, 420],
      buku: [300, 2600],
    },
    angles: [
      [
        'Murid {sekolah} Ubah Gudang Jadi Perpustakaan, Koleksinya Kini {buku} Buku',
        'Cat dinding dibeli dari hasil menjual botol bekas. Jam bukanya diatur sendiri oleh murid.',
      ],
      [
        'Guru Honorer di {kota} Mengajar Tiga Kelas Sekaligus, Begini Harinya',
        'Papan tulis dibagi tiga, begitu pula suaranya. Ia menolak disebut pahlawan.',
      ],
      [
        '{sekolah} Hapus Pekerjaan Rumah Selama Satu Semester, Apa Hasilnya?',
        'Nilai tidak turun, jam tidur murid bertambah. Sebagian orang tua masih ragu.',
      ],
      [
        'Penerimaan Murid Baru {kota} Dibuka, Ini Jalur dan Syaratnya',
        'Ada empat jalur yang bisa dipilih. Kartu keluarga minimal terbit satu tahun sebelum pendaftaran.',
      ],
      [
        'Naik Perahu ke Sekolah: Pagi Murid {sekolah}',
        'Perahu berangkat pukul 05.45. Bila ombak tinggi, pelajaran pindah ke teras rumah kepala kampung.',
      ],
      [
        'Makan Siang di {sekolah} Kini Dimasak Orang Tua Murid',
        'Menunya berganti setiap hari dan sayurnya dari kebun belakang kelas.',
      ],
    ],
    paragraphs: [
      'Sekolah ini punya {murid} murid dan sebelas guru. Bangunannya sederhana, tetapi halamannya luas dan teduh. Di bawah pohon ketapang ada bangku panjang yang dipakai bergantian untuk kelas membaca.',
      '"Anak-anak tidak kekurangan rasa ingin tahu. Yang sering kurang itu waktu kita untuk menjawab," kata {narasumber}, kepala sekolah yang masih mengajar matematika dua kali sepekan.',
      'Program dimulai dari hal kecil. Setiap Jumat, murid menulis satu pertanyaan di kertas warna dan memasukkannya ke toples. Senin pagi, satu pertanyaan diambil dan dibahas bersama, dari mengapa laut asin sampai mengapa orang dewasa suka terburu-buru.',
      'Dukungan datang dari alumni yang kini bekerja di kota. Mereka mengirim buku, memperbaiki atap, dan sesekali bercerita lewat panggilan video. **Syaratnya hanya satu: jangan ceramah lebih dari lima belas menit.**',
      'Dinas pendidikan setempat menilai cara ini layak ditiru. Namun tidak semua sekolah punya ruang dan guru yang cukup. Perbedaan itu terlihat jelas begitu perjalanan berlanjut ke kecamatan berikutnya.',
      '{narasumber2}, peneliti pendidikan, mengingatkan agar keberhasilan tidak hanya diukur dari nilai ujian. Kehadiran, kesehatan, dan keberanian bertanya sama pentingnya, walau lebih sulit dimasukkan ke tabel.',
      'Orang tua ikut dilibatkan. Sebulan sekali mereka datang bukan untuk mengambil rapor, melainkan untuk mengajar: menambal ban, membuat sambal, membaca arah angin. Kelas itu selalu penuh.',
      'Sore hari, halaman sekolah berubah menjadi lapangan. Guru olahraga meniup peluit, bola melambung melewati pagar, dan pelajaran hari itu dianggap selesai.',
    ],
    heads: ['Bermula dari toples pertanyaan', 'Orang tua ikut mengajar', 'Bisakah ditiru?'],
    quote: ['Ruang kelas boleh sempit, asal pertanyaannya jangan.', '{narasumber}, kepala sekolah'],
    list: [
      'Berkas yang perlu disiapkan',
      [
        'Kartu keluarga dan akta kelahiran',
        'Rapor lima semester terakhir',
        'Surat keterangan domisili bila pindah kurang dari setahun',
      ],
    ],
    captions: ['Murid {sekolah} menuju kelas pada pagi hari.', 'Halaman {sekolah} saat istirahat.'],
  },
  {
    id: 'waspada',
    channel: 'news',
    topics: ['keamanan-digital', 'hukum'],
    scene: 'kotamalam',
    houses: ['lorvantanews', 'harianrel'],
    slots: {
      rugi: ['Rp18 juta', 'Rp46 juta', 'Rp120 juta', 'Rp7,5 juta'],
      korban: [14, 210],
      modus: [
        'undangan digital',
        'paket nyasar',
        'kurir palsu',
        'lowongan paruh waktu',
        'tilang elektronik',
        'tagihan listrik',
      ],
    },
    angles: [
      [
        'Penipuan Berkedok {modus} Marak di {kota}, {korban} Orang Melapor',
        'Pelaku mengirim berkas yang terlihat wajar. Begitu dibuka, pesan masuk korban ikut terbaca.',
      ],
      [
        'Saldo {rugi} Lenyap Setelah Membuka Pesan {modus}, Ini Kronologinya',
        'Korban baru sadar ketika ponselnya berkali-kali meminta kata sandi. Sebagian uang berhasil diblokir.',
      ],
      [
        'Polisi {kota} Tangkap Komplotan Penipu {modus}',
        'Enam orang ditangkap di sebuah rumah kontrakan. Petugas menyita 23 ponsel dan ratusan kartu perdana.',
      ],
      [
        'Tujuh Tanda Pesan {modus} yang Harus Langsung Dihapus',
        'Tergesa-gesa adalah senjata utama penipu. Beri diri sendiri waktu satu menit sebelum menekan apa pun.',
      ],
      [
        'Kampung di {kota} Ini Punya Satpam untuk Grup Pesan',
        'Tugasnya membaca pesan mencurigakan dan memberi tanda merah sebelum warga lain tertipu.',
      ],
      [
        'Uang Korban {modus} Bisa Kembali? Ini Langkah Hukumnya',
        'Kecepatan melapor sangat menentukan. Bank bisa menahan transaksi bila laporan masuk dalam hitungan jam.',
      ],
    ],
    paragraphs: [
      'Pesan itu datang pada jam makan siang, ketika perhatian orang biasanya terbagi. Bahasanya sopan, logonya rapi, dan nomornya berawalan kota yang sama. Tidak ada yang tampak janggal kecuali satu hal: berkas yang dilampirkan meminta izin membaca SMS.',
      '"Saya kira dari tetangga. Namanya sama," kata {narasumber}, salah satu korban. Dalam sebelas menit, tiga transaksi keluar dari rekeningnya dengan total {rugi}.',
      'Polisi menyebut pola ini tidak baru, hanya bungkusnya yang berganti. Pelaku bekerja dalam kelompok kecil: ada yang mengirim pesan, ada yang menunggu kode masuk, dan ada yang memindahkan uang secepat mungkin ke banyak rekening.',
      '**Jangan pernah memasang aplikasi dari pesan.** Bila ragu, telepon pengirim lewat nomor yang sudah Anda simpan, bukan nomor di dalam pesan. Petugas resmi tidak pernah meminta kode yang dikirim ke ponsel Anda.',
      '{narasumber2}, pegiat literasi digital, melatih warga lansia mengenali tanda bahaya. Ia memakai permainan kartu: hijau untuk aman, kuning untuk tanya dulu, merah untuk hapus. Hasilnya, peserta tertua yang berusia 79 tahun kini paling cerewet di grup keluarga.',
      'Bila telanjur menekan tautan, segera matikan data seluler, hubungi bank, lalu ganti kata sandi dari perangkat lain. Simpan bukti percakapan. Laporan yang lengkap mempercepat pemblokiran rekening tujuan.',
      'Sepanjang tahun ini kepolisian setempat menerima {korban} laporan serupa. Angka sebenarnya diperkirakan lebih besar karena banyak korban malu bercerita. Padahal, menurut penyidik, rasa malu itulah yang membuat pelaku leluasa.',
    ],
    heads: ['Sebelas menit yang mahal', 'Kalau telanjur menekan tautan', 'Jangan malu melapor'],
    quote: [
      'Penipu tidak mencari orang bodoh. Mereka mencari orang yang sedang lelah.',
      '{narasumber2}, pegiat literasi digital',
    ],
    list: [
      'Tiga langkah pertama',
      [
        'Putuskan sambungan data ponsel',
        'Telepon bank dan minta rekening dibekukan sementara',
        'Lapor polisi dengan membawa tangkapan layar',
      ],
    ],
    captions: ['Suasana malam di pusat {kota}.', 'Petugas menunjukkan barang bukti di {kota}.'],
  },
]

/**
 * Supplies story templates for food, travel, film and music, with gaps in braces filled from each
 * entry's slots, while {kota}, {narasumber} and {narasumber2} come from outside them. One story
 * needs a single value per slot, because texts repeat it: in film, {menit} appears in an angle's
 * summary and again as the running time in list, so separate draws could give 88 and 136 minutes.
 * Units sit in the text, so harga 8 in "Rp{harga}.000" reads Rp8.000, and nilai is kept as strings
 * to preserve the decimal comma in 7,5. Entries kakilima, pantai and gunungwisata have no writers
 * key, so readers must accept its absence.
 */
export const foodTravelCulture = [
  {
    id: 'resep',
    channel: 'food-travel',
    topics: ['resep-rumahan'],
    scene: 'makanan',
    houses: ['lorvantarasa', 'dapurnusantara'],
    writers: ['okawiguna', 'dewianindita', 'niluhsuar'],
    slots: {
      masakan: [
        'Sup Ikan Kemangi',
        'Tumis Kangkung Terasi',
        'Ayam Bumbu Rujak',
        'Sayur Lodeh Pedas',
        'Nasi Goreng Kecombrang',
        'Pepes Tahu Jamur',
      ],
      menit: [15, 55],
      porsi: [2, 6],
    },
    angles: [
      [
        'Resep {masakan}, Selesai dalam {menit} Menit',
        'Bahannya ada di warung terdekat. Cukup untuk {porsi} orang, atau satu orang yang sedang patah hati.',
      ],
      [
        'Rahasia {masakan} yang Tidak Amis dan Tidak Hambar',
        'Semuanya bergantung pada urutan memasukkan bumbu, bukan jumlahnya.',
      ],
      [
        '{masakan} untuk Bekal: Tetap Enak Walau Sudah Dingin',
        'Tiriskan lebih lama dan pisahkan kuahnya. Anak kos sangat berterima kasih.',
      ],
      [
        'Kami Memasak {masakan} dengan Tiga Cara, Ini Pemenangnya',
        'Juri terdiri dari dua tetangga, satu bayi, dan seekor kucing yang diabaikan suaranya.',
      ],
      [
        'Bumbu Dasar untuk {masakan}, Bisa Disimpan Sebulan',
        'Haluskan sekali, masak berkali-kali. Simpan dalam cetakan es batu.',
      ],
      [
        '{masakan} Versi Hemat: Rasa Sama, Belanja Separuh',
        'Ganti dua bahan dan tambah satu daun. Tidak ada yang sadar di meja makan.',
      ],
    ],
    paragraphs: [
      'Aroma pertama yang keluar dari wajan menentukan segalanya. Tunggu sampai bawang harum dan tepinya mulai keemasan. Terlalu cepat, rasanya mentah; terlalu lama, pahitnya menempel sampai suapan terakhir.',
      'Siapkan semua bahan sebelum kompor menyala. {masakan} termasuk masakan yang tidak suka menunggu. Begitu bumbu masuk, langkah berikutnya harus segera menyusul.',
      '"Ibu saya tidak pernah menakar garam, tetapi ia selalu mencicipi tiga kali," kata {narasumber}, juru masak di {kota} yang resepnya kami ikuti di sini.',
      '**Kunci rasanya ada pada asam dan segar di akhir.** Peras jeruk setelah api dimatikan, bukan saat mendidih. Daun aromatik juga masuk paling belakang supaya warnanya tetap hijau.',
      'Bila ingin lebih pedas, iris cabai melintang dan masukkan sebagian di akhir. Pedasnya akan datang dalam dua gelombang: hangat di awal, menyengat di ujung.',
      'Sisa masakan bisa disimpan dua hari di lemari pendingin. Panaskan dengan api kecil dan tambahkan dua sendok air. Rasanya malah lebih menyatu pada hari kedua.',
      'Sajikan dengan nasi hangat dan sesuatu yang renyah. Kerupuk, emping, atau bawang goreng sama-sama benar. Yang salah hanya makan sambil berdiri.',
    ],
    heads: ['Siapkan sebelum kompor menyala', 'Asam di akhir', 'Menyimpan sisa'],
    quote: [
      'Masakan rumah tidak perlu sempurna. Ia hanya perlu ada saat orang pulang.',
      '{narasumber}, juru masak',
    ],
    list: [
      'Bahan utama',
      [
        '3 siung bawang putih dan 5 butir bawang merah',
        '2 batang serai, memarkan',
        '1 ikat daun aromatik',
        'Garam, gula, dan jeruk secukupnya',
      ],
    ],
    captions: ['{masakan}, hangat dari dapur.', 'Bahan-bahan segar dari pasar {kota}.'],
  },
  {
    id: 'kakilima',
    channel: 'food-travel',
    topics: ['kedai-dan-kaki-lima', 'jalan-jalan'],
    scene: 'makanan',
    houses: ['lorvantarasa'],
    slots: {
      kedai: [
        'Warung Bu Darmi',
        'Kedai Pojok Rel',
        'Soto Lampu Merah',
        'Bubur Pagar Hijau',
        'Sate Belakang Bioskop',
        'Mi Kuah Pak Un',
      ],
      tahun: [12, 58],
      harga: [8, 35],
    },
    angles: [
      [
        '{kedai} di {kota}: Buka Pukul Empat Pagi, Habis Pukul Tujuh',
        'Sudah {tahun} tahun di tempat yang sama. Kursinya hanya sembilan.',
      ],
      [
        'Mencicipi {kedai}, Antrean Panjang yang Ternyata Adil',
        'Semangkuk Rp{harga}.000. Kuahnya boleh tambah, ceritanya gratis.',
      ],
      [
        'Lima Tempat Makan di {kota} yang Hanya Diketahui Sopir Angkot',
        'Patokannya sederhana: cari tempat parkir yang penuh pada jam aneh.',
      ],
      [
        'Generasi Ketiga {kedai} Menolak Membuka Cabang',
        'Alasannya satu panci. Mereka tidak yakin panci kedua akan sama.',
      ],
      [
        'Sarapan di {kota} dengan Uang Rp30.000',
        'Dapat tiga tempat, dua minuman, dan satu percakapan panjang.',
      ],
      [
        'Kenapa Makanan Kaki Lima Terasa Lebih Enak Saat Hujan?',
        'Ada penjelasan ilmiahnya, ada juga penjelasan dari {kedai}.',
      ],
    ],
    paragraphs: [
      'Tidak ada papan nama besar. Yang ada hanya kepulan uap, lampu kuning, dan orang-orang yang berdiri dengan sabar sambil memegang nomor dari potongan kardus.',
      '"Saya masak sebanyak yang sanggup saya perhatikan," kata {narasumber}, pemilik {kedai}. Karena itu dagangannya selalu habis, bahkan pada hari hujan.',
      'Semangkuk dihargai Rp{harga}.000. Isinya tidak berlebihan, tetapi setiap unsur punya tugas: yang gurih, yang asam, yang renyah, dan satu daun kecil yang membuat semuanya terang.',
      '**Datanglah sebelum pukul enam.** Setelah itu pilihan tinggal separuh, dan pemiliknya akan meminta maaf dengan sungguh-sungguh.',
      'Pelanggan di sini beragam. Perawat yang baru selesai jaga malam duduk di samping pelari pagi dan sopir truk. Mereka berbagi botol kecap dan kabar lalu lintas.',
      'Resepnya tidak pernah ditulis. {narasumber2}, anaknya, belajar dengan cara menonton selama enam tahun sebelum diizinkan memegang sendok sayur besar.',
      'Untuk sampai ke sini, turunlah di halte terdekat lalu ikuti aroma bawang goreng. Bila tersesat, tanyakan kepada siapa saja. Di {kota}, tempat ini lebih dikenal daripada nama jalannya.',
    ],
    heads: ['Sembilan kursi', 'Resep yang tidak ditulis', 'Cara ke sana'],
    quote: ['Pelanggan boleh terburu-buru. Kuah jangan.', '{narasumber}, pemilik {kedai}'],
    list: [
      'Sebelum datang',
      ['Bawa uang kecil', 'Bersedia berbagi meja', 'Jangan meminta saus tomat'],
    ],
    captions: ['Hidangan andalan {kedai} di {kota}.', 'Uap mengepul dari dapur {kedai}.'],
  },
  {
    id: 'pantai',
    channel: 'food-travel',
    topics: ['jalan-jalan'],
    scene: 'pantai',
    houses: ['lorvantarasa', 'kabarpesisir'],
    slots: {
      pantai: [
        'Pantai Watu Layar',
        'Teluk Senja',
        'Pantai Pasir Jingga',
        'Tanjung Kelapa Miring',
        'Pantai Batu Berbisik',
        'Pulau Kecil Ranu',
      ],
      biaya: ['Rp150 ribu', 'Rp320 ribu', 'Rp450 ribu', 'Rp90 ribu'],
      jam: [1, 5],
    },
    angles: [
      [
        '{pantai}, {jam} Jam dari {kota} dan Masih Sepi pada Hari Kerja',
        'Jalannya sempit, pemandangannya luas. Datanglah sebelum matahari terlalu jujur.',
      ],
      [
        'Akhir Pekan ke {pantai} dengan {biaya}, Sudah Termasuk Makan',
        'Kami mencatat semua pengeluaran, termasuk kelapa kedua.',
      ],
      [
        'Cara Berlibur ke {pantai} Tanpa Menyusahkan Penduduknya',
        'Ada jam tenang, ada tempat sampah, ada etika memotret.',
      ],
      [
        'Berkemah di {pantai}: Angin, Api Kecil, dan Bintang',
        'Sewa tenda tersedia. Yang perlu dibawa sendiri hanya jaket dan teman yang tidak mengeluh.',
      ],
      [
        'Penjaga Pantai {pantai} Hafal Arus Seperti Hafal Jalan Pulang',
        'Bendera merah bukan hiasan. Ini arti setiap warnanya.',
      ],
      [
        'Naik Perahu ke {pantai} Saat Air Surut',
        'Jalur pasir muncul selama dua jam. Setelah itu laut mengambilnya kembali.',
      ],
    ],
    paragraphs: [
      'Jalan menuju pantai melewati kebun kelapa dan dua tanjakan pendek. Pada tikungan terakhir, laut muncul tanpa aba-aba dan semua orang di dalam mobil berhenti bicara.',
      'Pasirnya berwarna jingga muda bila terkena matahari sore. Ombaknya sedang, cocok untuk bermain air di tepi, tetapi **jangan berenang melewati karang karena arusnya menarik ke luar.**',
      '"Musim terbaik adalah ketika mangga berbuah," kata {narasumber}, pemilik penginapan kayu dengan lima kamar. Artinya angin tenang, hujan jarang, dan ada pencuci mulut.',
      'Biaya dua hari satu malam sekitar {biaya} per orang, termasuk menginap, ikan bakar, dan sewa pelampung. Pembayaran tunai lebih disukai karena sinyal sering ikut berlibur.',
      'Kampung nelayan di sebelah barat menerima tamu dengan ramah. Mintalah izin sebelum memotret dan belilah sesuatu dari warungnya. Abon ikan buatan ibu-ibu di sana layak dibawa pulang.',
      'Bawa kembali semua sampah. Truk pengangkut hanya datang sepekan sekali, dan penyu tidak bisa membedakan plastik dari ubur-ubur.',
      'Menjelang gelap, lampu perahu mulai menyala satu per satu di kejauhan. {narasumber2}, nelayan, menyebutnya kota kedua. Dari pantai, memang terlihat seperti itu.',
    ],
    heads: ['Musim terbaik', 'Biaya dua hari', 'Bawa pulang sampahmu'],
    quote: [
      'Pantai ini tidak perlu lebih terkenal. Cukup lebih disayang.',
      '{narasumber}, pemilik penginapan',
    ],
    list: [
      'Arti bendera di pantai',
      [
        'Hijau: aman berenang',
        'Kuning: hanya di tepi',
        'Merah: jangan masuk air',
        'Hitam putih: area papan selancar',
      ],
    ],
    captions: ['Sore di {pantai}.', 'Garis pantai terlihat dari bukit kecil.'],
  },
  {
    id: 'gunungwisata',
    channel: 'food-travel',
    topics: ['jalan-jalan'],
    scene: 'bukit',
    houses: ['lorvantarasa', 'suaralereng'],
    slots: {
      bukit: [
        'Bukit Seribu Anak Tangga',
        'Lembah Kabut',
        'Puncak Gardu',
        'Bukit Teh Tua',
        'Savana Ilalang',
        'Danau Cermin',
      ],
      suhu: [9, 18],
      jalan: [2, 7],
    },
    angles: [
      [
        '{bukit} Saat Matahari Terbit: Dingin, Sunyi, dan Layak Diperjuangkan',
        'Suhu turun sampai {suhu} derajat. Pendakian santai memakan {jalan} jam pulang-pergi.',
      ],
      [
        'Rute Jalan Kaki ke {bukit} untuk Keluarga',
        'Ada tiga tempat istirahat dan satu penjual jagung yang selalu tersenyum.',
      ],
      [
        'Menginap di Rumah Warga Dekat {bukit}',
        'Sarapannya ubi kukus, selimutnya tiga lapis, jam tidurnya ikut ayam.',
      ],
      [
        '{bukit} Membatasi Pengunjung, Pemandangan Kembali Tenang',
        'Kuota 300 orang sehari. Pendaftaran dibuka setiap Senin pagi.',
      ],
      [
        'Perlengkapan Mendaki Ringan yang Tidak Menguras Tabungan',
        'Sebagian bisa dipinjam, sebagian sudah ada di lemari.',
      ],
      [
        'Petani Teh {bukit} Menjadi Pemandu pada Akhir Pekan',
        'Mereka tahu jalan pintas dan cerita di balik setiap batu besar.',
      ],
    ],
    paragraphs: [
      'Pukul tiga pagi, kampung masih gelap. Senter kepala menyala beriringan seperti kunang-kunang yang antre. Udara dingin masuk lewat celah jaket dan membuat semua orang berjalan lebih cepat.',
      'Jalurnya jelas dan tidak terlalu curam. Setiap lima ratus meter ada tanda dari kayu yang dicat ulang warga setahun sekali. **Bagian tersulit hanya dua puluh menit terakhir.**',
      '"Jangan kejar puncak. Kejar napas sendiri," kata {narasumber}, pemandu yang sudah naik lebih dari seribu kali dan masih berhenti di tempat yang sama untuk melihat lembah.',
      'Ketika matahari muncul, kabut turun ke lembah seperti susu yang dituang pelan. Tidak ada yang bertepuk tangan. Hanya bunyi kamera, lalu sunyi, lalu seseorang membuka bekal.',
      'Untuk menginap, pilih rumah warga. Tarifnya wajar dan sudah termasuk makan. Tuan rumah biasanya mengajak tamu melihat kebun, lalu memberi daun teh kering dalam kertas koran.',
      'Periksa cuaca sehari sebelumnya. Bila hujan turun sore hari, jalur menjadi licin dan pemandu berhak membatalkan. Uang muka dikembalikan penuh.',
      'Sampah menjadi aturan yang tidak bisa ditawar. Setiap kelompok ditimbang barang bawaannya saat naik dan turun. {narasumber2}, penjaga pos, mengaku timbangan itu lebih ditakuti daripada hantu.',
    ],
    heads: ['Dua puluh menit terakhir', 'Menginap di rumah warga', 'Timbangan di pos jaga'],
    quote: [
      'Gunung tidak pergi ke mana-mana. Kalau lelah, pulang dan datang lagi.',
      '{narasumber}, pemandu',
    ],
    list: [
      'Isi tas punggung',
      [
        'Jaket tipis dan jas hujan',
        'Air 1,5 liter',
        'Camilan asin dan manis',
        'Kantong untuk sampah sendiri',
      ],
    ],
    captions: ['Kabut pagi di {bukit}.', 'Lereng hijau di sekitar {bukit}.'],
  },
  {
    id: 'film',
    channel: 'hiburan',
    topics: ['film'],
    scene: 'panggung',
    houses: ['kalasinema', 'lorvantanews'],
    writers: ['theawanggai', 'auliazein'],
    slots: {
      judul: [
        'Rumah di Ujung Hujan',
        'Nada untuk Ibu',
        'Kapten Kertas',
        'Musim Kedua',
        'Bayang di Balai Desa',
        'Tujuh Kali Pulang',
      ],
      nilai: ['7,5', '8', '8,5', '6,5'],
      menit: [88, 136],
    },
    angles: [
      [
        'Ulasan "{judul}": Kecil, Hangat, dan Tidak Terburu-buru',
        'Film {menit} menit ini lebih banyak menatap daripada berteriak. Nilai kami {nilai} dari 10.',
      ],
      [
        '"{judul}" Diputar Keliling Desa dengan Layar Kain',
        'Penonton duduk di tikar dan tertawa di tempat yang tidak diduga sutradaranya.',
      ],
      [
        'Sutradara "{judul}": Saya Menulis Naskah di Bus Malam',
        'Sebagian dialog diambil dari percakapan penumpang di kursi belakang.',
      ],
      [
        'Film yang Cocok Ditonton Saat Hujan, dari "{judul}" sampai yang Lama',
        'Kami memilih sembilan judul dan satu jenis camilan untuk masing-masing.',
      ],
      [
        'Penata Suara "{judul}" Merekam 200 Bunyi Pintu',
        'Hanya satu yang dipakai. Ia tidak menyesal.',
      ],
      [
        'Bioskop Tua {kota} Hidup Lagi Berkat Festival Film Pendek',
        'Kursinya masih berderit. Kali ini penonton menganggapnya bagian dari pertunjukan.',
      ],
    ],
    paragraphs: [
      'Adegan pembukanya nyaris tanpa kata. Seorang perempuan menjemur kain, angin bertiup, dan kita segera tahu ada seseorang yang tidak akan pulang hari itu.',
      '"{judul}" tidak mengejar kejutan. Ceritanya berjalan seperti orang tua menuruni tangga: pelan, hati-hati, dan selalu berpegangan pada sesuatu.',
      'Kekuatan utamanya ada pada para pemain. **Satu tatapan di meja makan bekerja lebih keras daripada tiga halaman dialog.** Pemeran anaknya tampil wajar, tidak berusaha lucu.',
      '"Saya ingin penonton pulang lalu menelepon rumah," kata {narasumber}, sutradaranya, setelah pemutaran perdana di {kota}.',
      'Kelemahannya muncul pada bagian tengah. Dua tokoh sampingan menghilang begitu saja dan musiknya kadang terlalu ingin membantu. Untungnya, babak terakhir menemukan kembali keheningannya.',
      'Gambar direkam dengan cahaya alami. Warna jingga dan biru bergantian menandai waktu, tanpa perlu tulisan "lima tahun kemudian". Penata kameranya, {narasumber2}, pernah menjadi fotografer pernikahan.',
      'Film ini cocok untuk siapa saja yang pernah menunggu kabar. Bawa tisu secukupnya dan jangan duduk di samping orang yang mengunyah es.',
    ],
    heads: ['Bekerja lewat tatapan', 'Bagian tengah yang goyah', 'Perlu ditonton?'],
    quote: [
      'Film yang baik tidak memberi jawaban. Ia meminjamkan pertanyaan.',
      '{narasumber}, sutradara',
    ],
    list: [
      'Sekilas',
      ['Durasi: {menit} menit', 'Untuk usia 13 tahun ke atas', 'Nilai: {nilai} dari 10'],
    ],
    captions: ['Suasana pemutaran "{judul}" di {kota}.', 'Panggung pembukaan festival.'],
  },
  {
    id: 'musik',
    channel: 'hiburan',
    topics: ['musik'],
    scene: 'panggung',
    houses: ['kalasinema'],
    writers: ['theawanggai', 'benrako'],
    slots: {
      grup: [
        'Angin Selatan',
        'Lampu Minyak',
        'Orkes Sore',
        'Gerimis Tipis',
        'Kereta Terakhir',
        'Suar',
      ],
      lagu: [7, 14],
      penonton: [300, 8800],
    },
    angles: [
      [
        'Album Baru {grup}: {lagu} Lagu tentang Pulang',
        'Direkam di rumah kayu dengan jendela terbuka. Suara jangkrik sengaja tidak dihapus.',
      ],
      [
        'Konser {grup} di {kota}, {penonton} Orang Bernyanyi dalam Gelap',
        'Listrik padam pada lagu ketiga. Justru di situlah malam itu dimulai.',
      ],
      [
        'Vokalis {grup}: Saya Pernah Jadi Penyiar Radio Cuaca',
        'Suaranya tenang karena terbiasa menyampaikan kabar badai.',
      ],
      [
        'Festival Musik Kecil di {kota} Melarang Panggung Utama',
        'Semua penampil mendapat waktu dan lampu yang sama.',
      ],
      ['Pembuat Gitar dari Kayu Bekas Kapal', 'Bunyinya sedikit asin, kata pelanggannya.'],
      [
        'Lima Lagu untuk Perjalanan Jauh, Dipilih Sopir Bus Malam',
        'Syaratnya satu: jangan bikin mengantuk, jangan bikin menangis.',
      ],
    ],
    paragraphs: [
      'Panggungnya rendah, hampir sejajar dengan penonton. Tidak ada kembang api, hanya lampu kuning dan karpet yang dibawa dari rumah salah satu pemain.',
      '{grup} membuka dengan lagu paling pelan. Pilihan berani, karena penonton masih sibuk mencari tempat duduk. Dua menit kemudian semua diam.',
      '"Kami menulis lagu untuk orang yang tidak sempat menulis surat," kata {narasumber}, pencipta lagu grup itu, sambil menyetem gitar yang sudah ditambal di tiga tempat.',
      '**Lirik mereka sederhana tetapi tidak malas.** Tentang sandal yang tertinggal, tentang halte yang dipindah, tentang bapak yang pura-pura tidak menunggu.',
      'Secara musik, album ini lebih hangat daripada yang pertama. Ada alat tiup, ada tepukan tangan, dan ada satu lagu yang seluruhnya dimainkan dengan perkakas dapur.',
      'Penonton paling muda malam itu berusia tujuh tahun, datang bersama neneknya. Keduanya hafal refrain lagu terakhir. Ketika ditanya siapa yang mengajari siapa, mereka saling menunjuk.',
      'Tur berlanjut ke delapan kota dengan satu mobil. {narasumber2}, pengatur jadwalnya, menyisakan hari kosong di setiap kota supaya para pemain sempat ke pasar.',
    ],
    heads: ['Lagu paling pelan di awal', 'Perkakas dapur ikut bermain', 'Tur dengan satu mobil'],
    quote: [
      'Lagu yang baik itu seperti payung pinjaman. Suatu hari harus diteruskan ke orang lain.',
      '{narasumber}, pencipta lagu',
    ],
    list: ['Dengarkan dulu', ['"Sandal di Peron"', '"Bapak Tidak Menunggu"', '"Hujan Sebelah"']],
    captions: ['{grup} tampil di {kota}.', 'Penonton menyalakan lampu ponsel.'],
  },
]

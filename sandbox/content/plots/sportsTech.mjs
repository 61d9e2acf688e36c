/**
 * Supplies story templates for sports, technology and science as plain data: each entry pairs
 * headline and summary angles with body paragraphs, subheads, a quote, a list and captions. Braced
 * placeholders in those texts take their names from the same entry's `slots`, so renaming a slot
 * means editing its texts too; `{kota}`, `{provinsi}`, `{narasumber}` and `{narasumber2}` have no
 * slot here and must come from whatever fills the templates. Slot names are local to an entry:
 * `jam` is a number pair in `gawai` but a list of clock strings in `antariksa`. In `liga`, `lawan`
 * is `tim` rotated by one, so equal indexes give different teams (index 0: Bahari United, Persada
 * Lereng), whereas independent picks can coincide.
 */
export const sportsTech = [
  {
    id: 'liga',
    channel: 'bolanesia',
    topics: ['liga-nusantara', 'piala-nusantara'],
    scene: 'stadion',
    houses: ['lorvantabola'],
    slots: {
      tim: [
        'Bahari United',
        'Persada Lereng',
        'Nusa Raya',
        'Tirta Kencana',
        'Elang Pesisir',
        'Rajawali Selatan',
      ],
      lawan: [
        'Persada Lereng',
        'Nusa Raya',
        'Tirta Kencana',
        'Elang Pesisir',
        'Rajawali Selatan',
        'Bahari United',
      ],
      skor: ['1-0', '2-1', '3-1', '2-2', '0-0', '4-2'],
      menit: [7, 89],
      penonton: [6200, 38000],
    },
    angles: [
      [
        '{tim} vs {lawan} {skor}: Malam yang Panjang di {kota}',
        'Gol penentu lahir pada menit ke-{menit}. Sebanyak {penonton} penonton pulang dengan suara serak.',
      ],
      [
        'Klasemen Liga Nusantara: {tim} Menempel Puncak',
        'Selisihnya tinggal dua poin dengan enam pertandingan tersisa.',
      ],
      [
        'Pelatih {tim}: Kami Belajar Menang dengan Jelek',
        'Pertahanan rapat dan bola mati menjadi andalan sejak tiga pekan lalu.',
      ],
      [
        'Penjaga Rumput Stadion {kota}: Pertandingan Saya Dimulai Pukul Empat Pagi',
        'Ia hafal sudut lapangan yang selalu terlambat kering.',
      ],
      [
        'Jadwal Liga Nusantara Akhir Pekan Ini, {tim} Main Malam',
        'Delapan pertandingan berlangsung dalam tiga hari. Ini jam dan tempatnya.',
      ],
      [
        'Anak Gawang {tim} yang Kini Jadi Kiper Utama',
        'Dulu ia memungut bola di belakang gawang yang sama.',
      ],
    ],
    paragraphs: [
      'Hujan berhenti sepuluh menit sebelum sepak mula. Lapangan licin, bola bergerak lebih cepat daripada kaki, dan penonton sudah bernyanyi sejak pemain melakukan pemanasan.',
      '{tim} membuka pertandingan dengan tekanan tinggi. Dua peluang pertama datang dari sisi kiri, keduanya digagalkan kiper {lawan} yang tampil seperti punya tangan tambahan.',
      'Gol akhirnya lahir pada menit ke-{menit}. Umpan silang yang tampak terlalu panjang disambut dari tiang jauh. **Bola membentur tanah, memantul ke atas, dan masuk.** Stadion bergetar beberapa detik.',
      '"Saya tidak melihat bolanya. Saya mendengar penonton," kata {narasumber}, pencetak gol malam itu, sambil menempelkan es di lutut kanan.',
      '{lawan} mengubah susunan pada babak kedua dan menguasai bola hampir dua pertiga waktu. Namun peluang terbaik mereka hanya berakhir di mistar. Pelatihnya menolak menyalahkan keberuntungan.',
      'Statistik menunjukkan pertandingan yang lebih berimbang daripada skornya: sebelas tembakan melawan sembilan, lima sepak pojok melawan tujuh. Yang membedakan adalah ketenangan di depan gawang.',
      'Pekan depan {tim} bertandang ke kota yang belum pernah mereka taklukkan dalam empat tahun. Tiket suporter tamu habis dalam dua jam, sebagian dibeli oleh mereka yang akan naik kereta semalaman.',
      '{narasumber2}, pelatih, meminta para pemain muda pulang lebih awal. "Rayakan dengan tidur," katanya. Di luar stadion, penjual bakso masih melayani antrean panjang.',
    ],
    heads: ['Gol yang datang dari tiang jauh', 'Angka di balik skor', 'Berikutnya: laga tandang'],
    quote: [
      'Sepak bola itu sederhana: sebelas orang, satu bola, dan satu kota yang tidak bisa tidur.',
      '{narasumber2}, pelatih',
    ],
    list: [
      'Catatan pertandingan',
      [
        'Penonton: {penonton} orang',
        'Kartu kuning: 4',
        'Sepak pojok: 5 dan 7',
        'Pemain terbaik: {narasumber}',
      ],
    ],
    captions: ['Stadion {kota} menjelang sepak mula.', 'Suporter {tim} memenuhi tribun timur.'],
  },
  {
    id: 'bulutangkis',
    channel: 'bolanesia',
    topics: ['bulu-tangkis'],
    scene: 'gelanggang',
    houses: ['lorvantabola'],
    slots: {
      umur: [14, 22],
      gim: ['dua gim langsung', 'tiga gim ketat', 'laga 78 menit', 'laga 54 menit'],
      klub: ['PB Kenari', 'PB Angin Timur', 'PB Jati Muda', 'PB Lentera'],
    },
    angles: [
      [
        'Pebulu Tangkis {umur} Tahun Asal {kota} Singkirkan Unggulan Pertama',
        'Kemenangan diraih lewat {gim}. Pelatihnya menonton dari belakang pintu karena tidak kuat.',
      ],
      [
        '{klub} Kirim Empat Pemain ke Final Kejuaraan Nasional Junior',
        'Klub kecil itu berlatih di gedung serbaguna yang bergantian dengan acara pernikahan.',
      ],
      [
        'Latihan Pukul Lima Pagi di {klub}: Kok Bekas, Mimpi Baru',
        'Satu tabung kok dipakai tiga kali. Yang rusak menjadi mainan adik-adik.',
      ],
      [
        'Ganda Baru yang Belum Pernah Bertengkar',
        'Mereka bertemu karena salah naik angkot. Sekarang peringkatnya naik sebelas tingkat.',
      ],
      [
        'Teknik Servis Pendek yang Mengubah Pertandingan',
        'Gerakannya hanya sepuluh sentimeter. Latihannya sepuluh tahun.',
      ],
      [
        'Raket Dipasang Ulang Malam-malam: Kisah Tukang Senar {kota}',
        'Ia bisa menebak gaya bermain seseorang dari bekas putusnya senar.',
      ],
    ],
    paragraphs: [
      'Gelanggang itu kecil, panas, dan berisik dengan cara yang menyenangkan. Setiap pukulan keras disambut seruan satu kampung yang datang dengan dua truk.',
      'Pertandingan berakhir lewat {gim}. Pada angka-angka terakhir, kedua pemain sama-sama berjalan lambat ke tepi lapangan, mengulur napas dengan sopan.',
      '"Saya hanya memikirkan kok berikutnya. Kalau memikirkan piala, kaki saya berat," kata {narasumber}, pemain {klub} yang baru berusia {umur} tahun.',
      '**Kuncinya ada pada permainan net.** Bola-bola pendek memaksa lawan mengangkat, lalu diselesaikan dengan pukulan menyilang. Pola itu diulang delapan kali pada gim penentuan.',
      'Pelatihnya, {narasumber2}, dulu kalah pada babak yang sama. Ia menyimpan potongan koran kekalahan itu di dompet dan baru mengeluarkannya malam ini, untuk dibuang.',
      'Di {klub}, atlet tidak hanya berlatih fisik. Ada jam belajar wajib, ada giliran menyapu lapangan, dan ada aturan menyapa petugas kebersihan. Klub percaya pukulan yang baik datang dari kebiasaan yang baik.',
      'Setelah ini, ia akan pulang dua hari untuk menemui neneknya. Turnamen berikutnya dimulai tiga pekan lagi. Sepatu yang sama akan dipakai, solnya baru saja dijahit.',
    ],
    heads: ['Menang lewat permainan net', 'Klub dengan jam belajar', 'Pulang dua hari'],
    quote: [
      'Kok itu ringan. Yang berat adalah pagi-pagi ketika tidak ada yang menonton.',
      '{narasumber2}, pelatih',
    ],
    list: [
      'Latihan ringan di rumah',
      [
        'Lompat tali tiga kali dua menit',
        'Memantulkan kok ke dinding, seratus kali',
        'Peregangan pergelangan tangan',
      ],
    ],
    captions: ['Suasana gelanggang di {kota} saat partai final.', 'Latihan pagi di {klub}.'],
  },
  {
    id: 'lari',
    channel: 'bolanesia',
    topics: ['lari', 'hidup-sehat'],
    scene: 'taman',
    houses: ['lorvantabola'],
    slots: {
      jarak: ['5 kilometer', '10 kilometer', 'setengah maraton', 'maraton'],
      pekan: [6, 16],
      pelari: [800, 9500],
    },
    angles: [
      [
        'Program {pekan} Pekan Menuju {jarak} untuk yang Baru Mulai',
        'Tiga kali sepekan sudah cukup. Yang penting hari istirahat tidak dilewati.',
      ],
      [
        '{pelari} Pelari Ramaikan Jalanan {kota}, Finis Terakhir Disambut Paling Meriah',
        'Pelari tertua berusia 74 tahun. Ia berhenti dua kali untuk bersalaman.',
      ],
      [
        'Rute Lari Teduh di {kota}, dari Taman sampai Tepi Air',
        'Ada air minum gratis di dua titik dan warung bubur di garis akhir.',
      ],
      [
        'Sepatu Mahal atau Kaus Kaki yang Benar? Jawaban Pelatih Lari',
        'Lecet lebih sering datang dari kain, bukan dari sol.',
      ],
      [
        'Komunitas Lari Malam {kota} Punya Satu Aturan: Tidak Ada yang Ditinggal',
        'Kecepatannya mengikuti anggota paling baru.',
      ],
      [
        'Kenapa Lutut Sakit Setelah Lari? Mulai Periksa dari Pinggul',
        'Dua latihan sederhana bisa dilakukan sambil menunggu air mendidih.',
      ],
    ],
    paragraphs: [
      'Lari tidak membutuhkan banyak hal: sepasang sepatu, jalan yang tidak terlalu ramai, dan alasan yang cukup kuat untuk bangun sebelum alarm kedua.',
      'Mulailah lebih lambat daripada yang kamu kira. Bila masih bisa bercerita sambil berlari, berarti kecepatannya tepat. **Napas yang tersengal pada kilometer pertama adalah tanda gengsi, bukan tanda latihan.**',
      '"Tubuh tidak tahu jarak. Tubuh hanya tahu waktu dan rasa," kata {narasumber}, pelatih yang membimbing pelari pemula di taman kota {kota} setiap Rabu dan Sabtu.',
      'Tambah jarak sedikit demi sedikit, tidak lebih dari sepersepuluh setiap pekan. Pada pekan keempat, kurangi kembali supaya otot sempat memperbaiki diri.',
      'Minum sebelum haus, makan sebelum lapar, dan pulang sebelum bosan. Tiga kalimat itu ditempel di papan komunitas dan paling sering difoto peserta baru.',
      '{narasumber2}, dokter olahraga, menyarankan pemeriksaan tekanan darah sebelum mengikuti lomba pertama. Nyeri tajam di satu titik berarti berhenti; pegal merata berarti istirahat sehari.',
      'Pada hari lomba, jangan mencoba apa pun yang baru. Sepatu lama, sarapan biasa, kaus yang sudah dicuci berkali-kali. Kejutan biar datang dari pemandangan di perjalanan.',
    ],
    heads: ['Pelan itu latihan', 'Dengarkan nyeri yang tajam', 'Hari lomba'],
    quote: ['Garis akhir paling sulit ada di depan pintu rumah.', '{narasumber}, pelatih lari'],
    list: [
      'Pekan pertama',
      [
        'Selasa: jalan cepat 20 menit',
        'Kamis: lari 1 menit, jalan 2 menit, ulangi 7 kali',
        'Minggu: jalan santai 40 menit bersama teman',
      ],
    ],
    captions: ['Rute lari teduh di {kota}.', 'Pelari pagi melintasi taman.'],
  },
  {
    id: 'gawai',
    channel: 'tekno-sains',
    topics: ['kecerdasan-buatan', 'keamanan-digital'],
    scene: 'kotamalam',
    houses: ['lorvantasains'],
    writers: ['rizkyalam', 'citramahes', 'auliazein'],
    slots: {
      alat: [
        'ponsel lipat',
        'jam pintar',
        'kacamata penerjemah',
        'laptop rakitan lokal',
        'pelantang kecil',
        'tablet belajar',
      ],
      jam: [6, 38],
      harga: ['Rp1,2 juta', 'Rp2,9 juta', 'Rp4,5 juta', 'Rp7 juta'],
    },
    angles: [
      [
        'Seminggu Memakai {alat}: yang Menyenangkan dan yang Bikin Kesal',
        'Baterainya bertahan {jam} jam. Petunjuknya ditulis untuk orang yang sudah tahu.',
      ],
      [
        'Asisten AI Bisa Menulis Surat Lamaran, Bolehkah Dikirim Begitu Saja?',
        'Tiga perekrut di {kota} membaca 40 surat. Mereka bisa menebak mana yang tidak pernah dibaca pengirimnya.',
      ],
      [
        'Panduan Memilih {alat} Seharga {harga} ke Bawah',
        'Kami menguji enam pilihan di jalan, di dapur, dan di kantong celana.',
      ],
      [
        'Mahasiswa {kota} Buat Aplikasi Penerjemah Bahasa Daerah',
        'Datanya dikumpulkan dari cerita nenek dan kakek. Tiga bahasa sudah bisa dicoba.',
      ],
      [
        'Cara Membersihkan Data Lama di Ponsel Sebelum Dijual',
        'Menghapus foto saja tidak cukup. Ada lima langkah yang sering terlewat.',
      ],
      [
        'Kecerdasan Buatan di Puskesmas: Membantu Membaca, Bukan Memutuskan',
        'Dokter tetap memegang kata akhir. Antrean berkurang sepertiga.',
      ],
    ],
    paragraphs: [
      'Teknologi yang baik biasanya tidak terasa. Kita baru menyadarinya ketika mati listrik, ketika sinyal hilang, atau ketika pembaruan muncul tepat saat rapat dimulai.',
      'Kami memakainya selama tujuh hari tanpa membaca ulasan orang lain. Hari pertama penuh kagum, hari ketiga mulai mengeluh, hari ketujuh sudah terbiasa. **Itu pola yang wajar untuk hampir semua alat.**',
      '"Pertanyaan pertama jangan apa yang bisa dilakukan alat ini, tetapi apa yang ingin kamu berhenti lakukan," kata {narasumber}, perancang produk di {kota}.',
      'Soal data pribadi, bacalah bagian izin. Aplikasi senter tidak perlu tahu daftar kontakmu. Bila sebuah layanan gratis meminta terlalu banyak, mungkin kamulah barang dagangannya.',
      '{narasumber2}, peneliti kecerdasan buatan, mengingatkan bahwa mesin menebak kata berikutnya dengan percaya diri, bahkan saat salah. Periksa nama, tanggal, dan angka sebelum meneruskannya kepada orang lain.',
      'Daya tahan baterai masih menjadi keluhan utama. Menurunkan kecerahan layar dan mematikan lokasi saat tidak dipakai menambah waktu hampir dua jam dalam pengujian kami.',
      'Kesimpulannya tidak dramatis. Bila alat lamamu masih bekerja, tunggulah satu musim lagi. Bila layarnya sudah retak sejak pandemi, kini waktu yang cukup baik untuk berganti.',
    ],
    heads: ['Hari ketiga mulai mengeluh', 'Izin yang tidak perlu', 'Perlu beli sekarang?'],
    quote: [
      'Mesin tidak pernah malu saat salah. Itu sebabnya manusia harus tetap teliti.',
      '{narasumber2}, peneliti',
    ],
    list: [
      'Sebelum menekan "setuju"',
      [
        'Lihat izin yang diminta',
        'Matikan pelacakan yang tidak perlu',
        'Pakai kata sandi berbeda',
        'Cari tahu cara menghapus akun',
      ],
    ],
    captions: ['Lampu kota {kota} dari lantai atas.', 'Ruang kerja pengembang di {kota}.'],
  },
  {
    id: 'antariksa',
    channel: 'tekno-sains',
    topics: ['antariksa', 'sains-sehari-hari'],
    scene: 'antariksa',
    houses: ['lorvantasains'],
    slots: {
      jam: ['19.20', '02.45', '18.50', '04.10'],
      meteor: [18, 90],
      benda: [
        'hujan meteor',
        'konjungsi dua planet',
        'gerhana bulan sebagian',
        'lintasan stasiun antariksa',
      ],
    },
    angles: [
      [
        'Malam Ini Ada {benda}, Lihat ke Langit Pukul {jam}',
        'Tidak perlu teropong. Yang dibutuhkan hanya langit gelap dan leher yang lentur.',
      ],
      [
        'Satelit Buatan Pelajar {kota} Kirim Suara Pertama dari Orbit',
        'Sinyalnya lemah dan putus-putus. Seluruh kelas menangis.',
      ],
      ['Kenapa Bintang Berkelip tapi Planet Tidak?', 'Jawabannya ada di udara yang kita hirup.'],
      [
        'Desa di {provinsi} Mematikan Lampu Sebulan Sekali demi Melihat Galaksi',
        'Awalnya usulan guru fisika. Sekarang penginapan penuh setiap bulan mati.',
      ],
      [
        'Berapa Lama Perjalanan ke Bulan Kalau Naik Kereta?',
        'Sekitar lima bulan tanpa berhenti. Kami menghitungnya, termasuk jatah nasi kotak.',
      ],
      [
        'Teleskop Warisan Kakek Menemukan Komet Kecil',
        'Pengamat amatir asal {kota} mencatat titik yang bergerak selama empat malam.',
      ],
    ],
    paragraphs: [
      'Langit malam adalah pertunjukan tertua dan masih gratis. Sayangnya, di kota besar kita hanya melihat puluhan bintang, padahal mata manusia sanggup menangkap ribuan.',
      'Untuk melihat {benda}, pilih tempat yang jauh dari lampu jalan. Biarkan mata menyesuaikan diri selama dua puluh menit dan jangan membuka ponsel. Sekali layar menyala, mata harus mulai dari awal.',
      '"Kalau mendung, tunggu saja. Alam semesta berumur 13,8 miliar tahun, ia tidak terburu-buru," kata {narasumber}, pengelola observatorium kecil di pinggir {kota}.',
      'Secara ilmiah, peristiwa ini terjadi ketika sudut pandang kita, cahaya matahari, dan benda langit itu berada pada posisi yang pas. **Tidak ada pengaruhnya pada nasib, hanya pada jam tidur.**',
      'Anak-anak biasanya mengajukan pertanyaan terbaik. Apakah bintang punya suara? Apakah di sana ada yang menonton kita? Jawaban jujur untuk pertanyaan kedua adalah: kami belum tahu, dan itu menyenangkan.',
      '{narasumber2}, peneliti atmosfer, menjelaskan cahaya bintang dibelokkan lapisan udara yang bergerak. Planet tampak sebagai cakram kecil, sehingga belokan itu saling menutupi dan cahayanya terlihat tenang.',
      'Pengamat pemula bisa memulai dari tiga rasi yang mudah dikenali. Catat posisinya setiap malam selama sepekan. Tanpa sadar, kamu sedang mengulang pekerjaan astronom pertama.',
    ],
    heads: ['Dua puluh menit tanpa ponsel', 'Penjelasan singkatnya', 'Mulai dari tiga rasi'],
    quote: [
      'Mendongak itu olahraga paling murah untuk rendah hati.',
      '{narasumber}, pengelola observatorium',
    ],
    list: [
      'Bawaan pengamat pemula',
      ['Tikar dan jaket', 'Senter dengan plastik merah', 'Peta langit cetak', 'Minuman hangat'],
    ],
    captions: ['Langit malam di pinggir {kota}.', 'Galaksi terlihat dari desa tanpa lampu.'],
  },
  {
    id: 'laut',
    channel: 'tekno-sains',
    topics: ['sains-sehari-hari', 'kabar-daerah'],
    scene: 'laut',
    houses: ['lorvantasains', 'linihijau', 'kabarpesisir'],
    slots: {
      jenis: [
        'penyu lekang',
        'terumbu karang tanduk',
        'hiu bambu',
        'lamun',
        'kuda laut kerdil',
        'pari elang',
      ],
      tahun: [4, 17],
      hektare: [12, 380],
    },
    angles: [
      [
        'Setelah {tahun} Tahun Dijaga Warga, {jenis} Kembali ke Perairan {kota}',
        'Warga menutup {hektare} hektare laut dari penangkapan. Ikan di luar batas ikut bertambah.',
      ],
      [
        'Peneliti Temukan Kebiasaan Baru {jenis} di Perairan {provinsi}',
        'Kamera bawah air merekamnya selama 400 jam. Sebagian besar rekaman berisi air.',
      ],
      [
        'Nelayan {kota} Kini Juga Mencatat Suhu Laut',
        'Termometer digantung di jaring. Datanya dipakai ilmuwan di tiga universitas.',
      ],
      [
        'Apa yang Terjadi pada Sampah Plastik Setelah Sepuluh Tahun di Laut?',
        'Ia tidak hilang, hanya mengecil. Kami mengikuti perjalanannya dari sungai.',
      ],
      [
        'Menanam {jenis} Seperti Menanam Padi',
        'Bibitnya diikat pada rangka besi bekas. Panen yang ditunggu adalah ikan.',
      ],
      [
        'Suara Laut {kota} pada Malam Hari, Direkam untuk Pertama Kali',
        'Terdengar seperti hujan di atap seng. Ternyata itu udang.',
      ],
    ],
    paragraphs: [
      'Air di teluk itu dulu keruh dan sepi. Sekarang, dari atas perahu, dasar laut terlihat seperti taman yang digoyang angin. Anak-anak melompat dari dermaga tanpa menunggu aba-aba.',
      'Perubahan dimulai {tahun} tahun lalu, ketika warga sepakat menutup sebagian laut dari penangkapan. **Awalnya berat, karena perut tidak bisa menunggu ikan bertelur.** Koperasi desa meminjamkan uang belanja selama enam bulan pertama.',
      '"Kami tidak menjaga laut. Kami menjaga tabungan," kata {narasumber}, nelayan yang kini bergantian berjaga dengan perahu bercat kuning.',
      'Peneliti mencatat jumlah ikan di dalam kawasan naik berlipat, lalu "tumpah" ke luar batas. Di situlah nelayan menangkapnya, dengan ukuran yang lebih besar dan jarak yang lebih dekat.',
      '{jenis} menjadi penanda penting. Hewan itu hanya bertahan di perairan yang cukup bersih dan tenang. Kehadirannya berarti banyak hal lain juga membaik, meski tidak terlihat.',
      '{narasumber2}, ahli biologi laut, memperingatkan ancaman belum pergi. Suhu air naik perlahan dan sampah masih datang setiap musim hujan. "Laut memaafkan, tetapi tidak melupakan," ujarnya.',
      'Wisatawan mulai berdatangan. Desa membatasi dua puluh orang sehari dan melarang tabir surya tertentu. Uang tiketnya dipakai membayar guru tambahan di sekolah dasar.',
    ],
    heads: [
      'Menutup laut untuk membukanya lagi',
      'Ikan yang tumpah ke luar batas',
      'Ancaman belum pergi',
    ],
    quote: [
      'Laut itu seperti dapur tetangga. Boleh ikut makan, jangan ambil pancinya.',
      '{narasumber}, nelayan',
    ],
    list: [
      'Yang bisa dilakukan pengunjung',
      ['Jangan menyentuh karang', 'Bawa botol minum sendiri', 'Pilih pemandu dari desa setempat'],
    ],
    captions: ['Perahu nelayan di perairan {kota}.', 'Laut tenang menjelang sore.'],
  },
]

/*
 * Defines the aspects of the rating once, as texts, and derives from that object the type of their
 * names, their order and the shape of a set of scores. A new entry therefore reaches the score
 * card by itself, and the compiler then asks for its score wherever AspectScores is built.
 * Tooltips are plain strings, while descriptions are parsed into runs when the module is loaded.
 */
import { parseTextRuns } from './textRuns'

/** The aspects in which ministries are rated, in the order in which the pages list them. */
export const aspectTexts = {
  policyEffectivisness: {
    title: 'Efektivitas & Dampak Kebijakan',
    tooltip:
      'Menunjukkan seberapa jauh kebijakan kementerian berjalan sesuai rencana dan membawa perubahan yang dirasakan langsung oleh masyarakat.',
    description: parseTextRuns(
      'Mengukur sejauh mana kebijakan kementerian mencapai tujuannya dan bermanfaat bagi masyarakat: ketercapaian target program; dampak kebijakan terhadap kehidupan warga; kesinambungan program dari tahun ke tahun.',
    ),
  },
  transparancy: {
    title: 'Transparansi & Akuntabilitas',
    tooltip:
      'Menunjukkan seberapa terbuka kementerian dalam menyampaikan informasi serta mempertanggungjawabkan setiap keputusan dan program kerjanya kepada publik.',
    description: parseTextRuns(
      'Mengukur keterbukaan kementerian dan kesediaannya mempertanggungjawabkan keputusan: kemudahan mengakses data dan laporan; kejelasan proses pengambilan keputusan; tindak lanjut atas temuan pemeriksaan; penanganan pengaduan masyarakat.',
    ),
  },
  leadership: {
    title: 'Kepemimpinan & Integritas',
    tooltip:
      'Menunjukkan seberapa baik menteri memimpin kementeriannya, menjaga kejujuran, dan memberi teladan dalam menjalankan tugas sehari-hari.',
    description: parseTextRuns(
      'Mengukur kemampuan menteri memimpin dan menjaga kepercayaan yang diberikan kepadanya: ketegasan dalam mengambil keputusan; kesesuaian ucapan dengan tindakan; kebersihan dari benturan kepentingan.',
    ),
  },
  budgetEffectivisness: {
    title: 'Efektivitas Penggunaan Anggaran',
    tooltip:
      'Menunjukkan seberapa tepat kementerian memakai anggaran negara untuk program yang memang dibutuhkan dan memberi hasil nyata.',
    description: parseTextRuns(
      'Mengukur ketepatan kementerian dalam memakai uang negara: penyerapan anggaran sesuai rencana; kesesuaian belanja dengan kebutuhan masyarakat; pencegahan pemborosan dan penyimpangan.',
    ),
  },
  publicCommunication: {
    title: 'Komunikasi Publik & Responsivitas',
    tooltip:
      'Menunjukkan seberapa jelas kementerian berkomunikasi dengan masyarakat dan seberapa cepat menanggapi pertanyaan, kritik, serta keadaan darurat.',
    description: parseTextRuns(
      'Mengukur cara kementerian berbicara dengan masyarakat dan menanggapi kebutuhan mereka: kejelasan penyampaian kebijakan; kecepatan menanggapi isu yang berkembang; keaktifan di kanal komunikasi resmi; keterbukaan terhadap kritik.',
    ),
  },
  innovation: {
    title: 'Inovasi & Adaptabilitas',
    tooltip:
      'Menunjukkan seberapa sigap kementerian menghadirkan cara kerja baru dan menyesuaikan diri dengan perubahan teknologi serta kebutuhan masyarakat.',
    description: parseTextRuns(
      'Mengukur kemampuan kementerian memperbarui cara kerjanya: penerapan teknologi dalam layanan; lahirnya program yang menjawab masalah baru; kecepatan menyesuaikan kebijakan dengan keadaan.',
    ),
  },
  publicSatisfaction: {
    title: 'Kepuasan Publik',
    tooltip:
      'Menunjukkan seberapa puas masyarakat terhadap layanan kementerian dan kinerja menterinya selama masa penilaian yang sedang ditampilkan.',
    description: parseTextRuns(
      'Mengukur kepuasan masyarakat terhadap kinerja kementerian: penilaian warga atas layanan yang mereka terima; nada percakapan publik tentang menteri dan kementeriannya.',
    ),
  },
}

/**
 * These names are also the keys under which scores are looked up, so their spelling has to match
 * the score data. After a one-sided renaming the lookup yields undefined, on which formatScore
 * throws.
 */
export type Aspect = keyof typeof aspectTexts

/**
 * Object.keys returns names like these in the order in which they are written, so moving an entry
 * above moves it on the pages. MinistryReportCard takes the first three, at present
 * policyEffectivisness, transparancy and leadership. The cast is needed because Object.keys is
 * typed as returning plain strings.
 */
export const aspects = Object.keys(aspectTexts) as Aspect[]

/**
 * One number for each aspect, none optional, so components can read a score without checking that
 * it exists.
 */
export type AspectScores = Record<Aspect, number>

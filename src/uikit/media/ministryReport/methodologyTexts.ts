/*
 * Holds the texts that explain how the rating works: the index itself, its key features and the
 * aspects it consists of. Descriptions are parsed into runs on import, whereas titles stay plain
 * strings, in which an asterisk would show up as such.
 */
import type { PaletteName } from '../../core/theme/colors'
import { aspectTexts } from './aspectTexts'
import { parseTextRuns } from './textRuns'

export interface IconReference {
  name: string
  /** Without a colour the icon keeps its own colours. */
  tintColor?: PaletteName
}

/**
 * Dark red suits the pale circles of MinistryReportKeyFeatureCard; the contact cards have a dark
 * red circle and need white icons instead.
 */
const redIcon = (name: string): IconReference => ({ name, tintColor: 'redDark' })

/**
 * The description of the index announces "tujuh" (seven) aspects, which matches the seven entries
 * of aspectTexts. The dimension field is that same object, not a copy, so a change to an aspect
 * shows here too, but the word has to be changed by hand.
 */
export const methodologyTexts = {
  irm: {
    title: 'Indeks Zudod Ozirozi',
    description: parseTextRuns(
      'Indeks Zudod Ozirozi (IRM) merangkum berbagai indikator kinerja kementerian menjadi satu nilai antara 0 dan 100. Setiap indikator dihitung dari analisis *big data* atas percakapan publik selama masa penilaian.\n\nSemakin tinggi nilainya, semakin baik kinerja kementerian di mata masyarakat. Indeks ini tersusun dari tujuh aspek berikut:',
    ),
    footer: parseTextRuns(
      'Redaksi berkomitmen menjaga objektivitas dan independensi dalam setiap tahap penilaian. Tidak ada kementerian, partai politik, atau pihak lain yang dapat memengaruhi data, cara penghitungan, maupun hasil yang kami terbitkan.',
    ),
  },
  keyFeatures: {
    realTime: {
      title: 'Real-Time dan Berbasis Data Nyata',
      icon: redIcon('history'),
      description: parseTextRuns(
        'Penilaian memakai *big data* yang dikumpulkan secara *real-time* sehingga hasilnya menggambarkan keadaan terkini.',
      ),
    },
    publicParticipation: {
      title: 'Partisipasi Publik yang Lebih Besar',
      icon: redIcon('users'),
      description: parseTextRuns(
        'Setiap pendapat yang disampaikan masyarakat di ruang digital ikut membentuk nilai kementerian.',
      ),
    },
    transparancy: {
      title: 'Transparansi dan Akuntabilitas Lebih Kuat',
      icon: redIcon('eye'),
      description: parseTextRuns(
        'Hasil penilaian terbuka untuk semua orang dan dapat dibandingkan dari bulan ke bulan.',
      ),
    },
    biasAndDataManipulation: {
      title: 'Menghindari Bias Politik dan Manipulasi Data',
      icon: redIcon('pie-chart'),
      description: parseTextRuns(
        'Sumber *big data* yang beragam menjaga penilaian dari kepentingan politik dan upaya mengatur hasilnya.',
      ),
    },
  },
  dimension: aspectTexts,
}

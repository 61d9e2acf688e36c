/*
 * Holds the Indonesian texts that explain the background of the rating, why it matters and who
 * works on it. The descriptions are parsed into text runs once, when the module is loaded, so
 * components receive them ready for MinistryReportParagraph and needn't parse while rendering.
 * Titles remain plain strings. The reasons under "why" carry the title and description that
 * MinistryReportNumberedListCard takes, without a number, because that card derives the number
 * from the position in the list.
 */
import { parseTextRuns } from './textRuns'

/**
 * Asterisks are markup: in "Dengan *big data*, suara" the words "big data" become a run of their
 * own in italics, without the asterisks. The test of the texts lists the italic phrases it
 * expects, so marking a new foreign phrase means adding it there, in the same spelling. Two
 * newlines separate paragraphs. The introduction of "why" announces "delapan" (eight) reasons and
 * data has eight entries, so the word has to change whenever an entry is added or removed.
 * Reordering the entries changes the order of the argument, but no text refers to a position.
 */
export const aboutTexts = {
  background: {
    title: 'Latar Belakang',
    description: parseTextRuns(
      'Para menteri mengelola anggaran dan kebijakan yang menyentuh kehidupan setiap warga. Karena itu, mengawasi kerja mereka adalah hak publik, bukan hanya tugas lembaga negara.\n\nSelama ini penilaian terhadap menteri sering bersandar pada kesan sesaat. Dengan *big data*, suara masyarakat yang tersebar di banyak tempat dapat dikumpulkan dan dibaca secara utuh.',
    ),
  },
  why: {
    title: 'Mengapa Zudod Ozirozi Penting?',
    description: parseTextRuns(
      'Masyarakat membutuhkan ukuran yang jelas untuk menilai apakah janji pemerintah benar-benar dijalankan. Analisis *big data* secara *real-time* memberikan ukuran itu tanpa harus menunggu laporan tahunan.\n\nBerikut delapan alasan mengapa penilaian ini penting:',
    ),
    data: [
      {
        title: 'Meningkatkan Akuntabilitas Pemerintah',
        description: parseTextRuns(
          'Nilai yang terbit setiap bulan membuat para menteri terus diingatkan pada tugas dan janjinya. Ketika kinerja menurun, masyarakat dapat segera melihatnya dan meminta penjelasan, sehingga setiap keputusan harus dapat dipertanggungjawabkan secara terbuka.',
        ),
      },
      {
        title: 'Menjamin Transparansi Kebijakan dan Program Kerja',
        description: parseTextRuns(
          'Penilaian yang terbuka mendorong kementerian menjelaskan apa yang sedang dikerjakan, berapa biayanya, dan sejauh mana hasilnya. Masyarakat tidak perlu lagi menebak-nebak karena kemajuan setiap program dapat dibandingkan dengan rencana yang pernah diumumkan.',
        ),
      },
      {
        title: 'Memperkuat Kepercayaan dan Legitimasi Pemerintah',
        description: parseTextRuns(
          'Pemerintah yang bersedia dinilai menunjukkan bahwa ia menghargai pendapat warganya. Kepercayaan tumbuh ketika hasil baik diakui, kekurangan disampaikan apa adanya, dan masyarakat melihat perbaikan nyata setelah kritik mereka didengar oleh kementerian.',
        ),
      },
      {
        title: 'Meningkatkan Kualitas Kebijakan Publik',
        description: parseTextRuns(
          'Masukan masyarakat yang terbaca dari waktu ke waktu membantu kementerian mengetahui kebijakan mana yang berhasil dan mana yang perlu diperbaiki. Keputusan berikutnya pun dapat disusun berdasarkan kebutuhan nyata di lapangan, bukan sekadar perkiraan.',
        ),
      },
      {
        title: 'Mendorong Partisipasi Aktif Masyarakat dalam Demokrasi',
        description: parseTextRuns(
          'Demokrasi tidak berhenti di bilik suara. Penilaian ini mendorong *civic engagement* dengan menunjukkan bahwa setiap pendapat ikut diperhitungkan, sehingga warga semakin terbiasa mengikuti, membicarakan, dan mengawasi kerja pemerintah di antara dua pemilihan umum.',
        ),
      },
      {
        title: 'Mempercepat Inovasi Pelayanan Publik',
        description: parseTextRuns(
          'Perbandingan antarkementerian memperlihatkan siapa yang berhasil memberikan layanan lebih cepat dan lebih mudah. Cara kerja yang terbukti baik dapat segera dicontoh kementerian lain, sehingga masyarakat lebih cepat merasakan manfaat dari setiap pembaruan.',
        ),
      },
      {
        title: 'Menghadirkan Pemerintahan yang Lebih Responsif terhadap Perubahan Sosial',
        description: parseTextRuns(
          'Kebutuhan masyarakat berubah lebih cepat daripada siklus laporan pemerintah. Penilaian bulanan menangkap perubahan itu sejak awal, sehingga kementerian dapat menyesuaikan program sebelum masalah kecil berkembang menjadi keluhan besar di banyak daerah.',
        ),
      },
      {
        title: 'Memberikan Rasa Kepemilikan terhadap Pemerintahan',
        description: parseTextRuns(
          'Ketika suara warga tercermin dalam nilai yang dibaca semua orang, pemerintahan tidak lagi terasa jauh. Masyarakat menyadari bahwa mereka ikut menentukan arah kebijakan dan memiliki kepentingan yang sama atas keberhasilan setiap kementerian.',
        ),
      },
    ],
  },
  who: {
    title: 'Siapa yang Berkolaborasi?',
    description: parseTextRuns(
      'Penilaian ini dijalankan oleh redaksi lorvanta bersama akademisi dan peneliti dari berbagai bidang. Cara penghitungannya diuji dan diperbarui melalui *Focus Group Discussion* yang digelar secara berkala.\n\nKami juga mengundang pembaca untuk memberikan masukan agar penilaian ini semakin tajam dan semakin berguna.',
    ),
  },
}

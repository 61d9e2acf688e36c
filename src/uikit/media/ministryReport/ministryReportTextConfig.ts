import { aboutTexts } from './aboutTexts'
import { contactTexts } from './contactTexts'
import { methodologyTexts } from './methodologyTexts'
import { parseTextRuns } from './textRuns'

/** Every fixed text of the ministry report's pages. */
export const ministryReportTextConfig = {
  header: {
    main: {
      title: 'Rapor Kementerian',
      subtitle: 'Kabinet Merah Putih',
      description: parseTextRuns(
        'Kabinet ini dipimpin oleh presiden dan wakil presiden hasil pemilihan umum. Para menterinya berasal dari partai politik, kalangan profesional, akademisi, serta purnawirawan.',
      ),
    },
    methodology: {
      title: 'Metodologi Zudod Ozirozi',
      description: parseTextRuns(
        'Zudod Ozirozi mengukur sentimen publik terhadap kinerja menteri dengan pendekatan *big data*. Percakapan di media sosial, berita daring, dan data digital lain dikumpulkan dalam jumlah besar, lalu diolah menjadi nilai. Melalui *big data*, penilaian tidak bergantung pada pendapat segelintir orang.\n\nPendekatan *big data* dipilih karena survei biasa membutuhkan waktu lama dan hanya menjangkau sedikit responden. Analisis *big data* membaca suara masyarakat dari berbagai daerah dengan lebih luas dan lebih cepat. Inilah keunggulan utamanya:',
      ),
    },
    about: {
      title: 'Apa itu Zudod Ozirozi?',
      description: parseTextRuns(
        'Zudod Ozirozi adalah inisiatif redaksi lorvanta untuk menilai kinerja para menteri berdasarkan analisis *big data*. Penilaian terbit setiap bulan sejak kabinet mulai bekerja dan mencakup seluruh kementerian di dalamnya.\n\nTujuannya sederhana: memberi masyarakat gambaran yang jujur dan mudah dipahami tentang kerja pemerintah, sekaligus memberi pemerintah masukan yang dapat segera ditindaklanjuti.',
      ),
    },
    contactUs: {
      title: 'Hubungi Kami',
      description: parseTextRuns(
        'Sampaikan permintaan bantuan, pertanyaan, dan saran tentang Zudod Ozirozi kepada kami melalui:',
      ),
    },
  },
  content: {
    methodology: methodologyTexts,
    about: aboutTexts,
    contactUs: contactTexts,
  },
}

import { picture } from './media.mjs'

const endless = '0001-01-01T00:00:00Z'

const question = (formId, number, type, title, more = {}) => ({
  __typename: 'FormQuestion',
  id: `${formId}-t${number}`,
  formId,
  type,
  title,
  description: '',
  isRequired: true,
  ...more,
  addOns: more.addOns ? { __typename: 'QuestionAddOns', ...more.addOns } : null,
})

/** One form with every kind of question, one that has ended, and a short one. */
export function createForms(clock, users) {
  const all = [
    ['NAME', 'Nama lengkap'],
    ['PHONE', 'Nomor ponsel', { description: 'Hanya dipakai untuk menghubungi pemenang.' }],
    ['GENDER', 'Jenis kelamin', { isRequired: false }],
    ['BIRTHDATE', 'Tanggal lahir'],
    ['DATE', 'Tanggal kunjungan'],
    ['TEXT', 'Kota asal', { addOns: { placeholder: 'Contoh: Kupang' } }],
    [
      'COMMENT',
      'Ceritakan pengalamanmu',
      { addOns: { placeholder: 'Paling sedikit satu paragraf' } },
    ],
    [
      'DROPDOWN',
      'Dari mana tahu acara ini?',
      {
        addOns: {
          placeholder: 'Pilih satu',
          choices: ['Teman', 'Media sosial', 'Baca di sini', 'Kebetulan lewat'],
        },
      },
    ],
    ['CHECKBOX', 'Saya bersedia dihubungi redaksi'],
    ['UPLOAD_FILE', 'Foto terbaikmu', { isRequired: false, addOns: { fileType: 'IMAGE' } }],
    [
      'UPLOAD_FILE',
      'Surat pernyataan karya',
      { description: 'Bahwa foto itu milikmu sendiri.', addOns: { fileType: 'PDF' } },
    ],
  ]
  const short = [all[0], all[5], all[6]]
  return [
    [
      'form-lomba-foto',
      'Lomba Foto: Pagi di Kotaku',
      'Kirim satu foto dan ceritanya. Sepuluh karya terbaik dimuat bulan depan.',
      all,
      endless,
    ],
    [
      'form-cerita-banjir',
      'Ceritakan Pengalamanmu',
      'Jawabanmu membantu kami menulis lebih dekat.',
      short,
      clock.ahead({ days: 20 }),
    ],
    [
      'form-selesai',
      'Survei Pembaca Tahun Lalu',
      'Survei ini sudah ditutup.',
      short,
      clock.ago({ days: 3 }),
    ],
  ].map(([id, title, description, questions, endDate]) => ({
    __typename: 'Form',
    id,
    title,
    description,
    endDate,
    createdBy: users[0],
    owner: users[0],
    lastUpdatedBy: users[0],
    createdAt: clock.ago({ days: 15 }),
    updatedAt: clock.ago({ days: 2 }),
    accentColor: '#0b7a75',
    backgroundColor: '#e8f4f2',
    completedResponseTitle: 'Terima kasih!',
    completedResponse: 'Jawabanmu sudah kami terima. Sampai jumpa di halaman berikutnya.',
    coverMedia: picture(`taman-${id}`, { title }),
    story: null,
    file: null,
    formResponseConfirmationMail: null,
    pages: [
      {
        __typename: 'FormPage',
        page: 1,
        questions: questions.map(([type, text, more], index) =>
          question(id, index + 1, type, text, more),
        ),
      },
    ],
  }))
}

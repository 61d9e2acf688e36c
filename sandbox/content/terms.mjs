import { documentOf } from './document.mjs'

const page = `<html><head><meta charset="utf-8"></head><body>
<h2>Ketentuan dan Kebijakan Privasi</h2>
<p>Berlaku sejak 1 Januari. Dokumen ini menjelaskan apa yang kami lakukan dengan tulisan, komentar, dan data yang kamu titipkan.</p>
<h3 style="border-bottom:1px solid #000">1. Tulisanmu tetap milikmu</h3>
<p>Kami hanya menayangkannya. Kamu bisa menyunting atau menghapusnya kapan saja.</p>
<h3 style="border-bottom:1px solid #000">2. Bersikap baik</h3>
<p>Dilarang menghina, menyebar kebencian, atau memuat data pribadi orang lain. Pelanggaran berulang membuat akun dibekukan.</p>
<h3 style="border-bottom:1px solid #000">3. Data yang kami simpan</h3>
<ul><li>Surel atau nomor ponsel untuk masuk</li><li>Bacaan terakhir, supaya saran lebih cocok</li><li>Pengaturan notifikasi</li></ul>
<h3 style="border-bottom:1px solid #000">4. Pertanyaan</h3>
<p>Tulis ke <a href="mailto:bantuan@lorvanta.example">bantuan@lorvanta.example</a>.&nbsp;Kami membalas dalam dua hari kerja.</p>
</body></html>`

const contract = page.replace(
  '<h2>Ketentuan dan Kebijakan Privasi</h2>',
  `<h2>Kesepakatan Ketentuan dan Kebijakan Privasi</h2>
<p>Saya, <b>{{NAME}}</b>, pada tanggal <b>{{DATE}}</b> menyatakan telah membaca dan menyetujui ketentuan berikut.</p>`,
)

export const createTerms = clock => ({
  __typename: 'TermsAndConditions',
  id: 'ketentuan-3',
  createdAt: clock.ago({ days: 120 }),
  document: documentOf('ketentuan-3', page, 'HTML'),
  termsAndConditionsContract: {
    __typename: 'TermsAndConditionsContract',
    id: 'kontrak-3',
    document: documentOf('kontrak-3', contract, 'HTML'),
  },
})

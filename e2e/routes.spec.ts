import { expect, type Page } from '@playwright/test'
import { routePatterns } from '../src/navigation/routePatterns'
import { ownSite } from './addresses'
import { classic } from './reader'
import { open, signIn, test } from './sandbox'

type Interface = 'default' | 'classic'

interface Rules {
  only?: Interface
  /** Guests see the login in place of the page. */
  needsLogin?: true
  /** Redirects a logged-in reader to the home. */
  forGuests?: true
  /** The page's text is in a web view. */
  isFramed?: true
  /** In the classic interface going back leads to this path first, and then to the home. */
  backLeadsTo?: string
  isTab?: Interface | true
}

const onlyClassic = { only: 'classic' } as const
const member = { needsLogin: true } as const
const guest = { forGuests: true } as const
const thread = '/breakingnews/letusan-gunung-sanggara'

/** A path for every route in `navigation/paths.ts`, and a text that only its page shows. */
// biome-ignore format: a table
const pages: [path: string, words: string | RegExp, rules?: Rules][] = [
  ['/newest', /Kolom abu|Polisi Makassar/, { isTab: true }],
  ['/for-you', 'Lihat konten pada topik ini', { only: 'default', isTab: true }],
  ['/menu', 'Mode Gelap', { isTab: true }],
  ['/lorvanta-plus', 'Konten Pilihan', { isTab: 'classic' }],
  ['/instant-video-story', 'Detik-detik abu', { ...onlyClassic, isTab: true }],
  ['/history', 'Naik Perahu ke Sekolah'],
  ['/kabar-daerah', 'Daerah Lain'],
  ['/opini-cerita', 'Kumpulan opini dan cerita'],
  ['/trending', 'Bola & Sports'],
  ['/channel/politik', 'lorvantaNEWS'],
  ['/channel-manager', 'untuk hapus kanal', onlyClassic],
  ['/topic/harga-pangan', 'Beras Tembus'],
  ['/promote/piala-nusantara', 'Semua pertandingan', onlyClassic],
  ['/summary/1582974006', 'Dilaporkan oleh'],
  ['/search', /populer/i, onlyClassic],
  ['/search/kereta', /Naik Kereta|Kereta Lintas/, { backLeadsTo: '/search' }],
  ['/find/kereta', /Naik Kereta|Kereta Lintas/, onlyClassic],

  ['/x/galeri-tiga', 'Tiga Foto dari Dermaga'],
  ['/x/galeri-tiga/full', 'Tiga Foto dari Dermaga'],
  ['/x/response/semua-jenis-isi', /^\d+ Komentar$/],
  ['/report/story/galeri-tiga', 'Menyinggung SARA'],
  ['/report/success', 'Terima kasih, laporan kamu'],
  [`/internal-webview?url=${ownSite}/page/kontak`, 'Halaman khusus ini', { isFramed: true }],
  [`/browser?url=${ownSite}/luar/satu`, 'Kamu berada di', { isFramed: true }],

  ['/breakingnews', 'Informasi penting disajikan'],
  [thread, 'Aktifkan Notifikasi'],
  [`${thread}/quickstory/88410077`, 'Kolom abu terlihat lagi'],
  [`${thread}/quickstory/88410077/gallery/0`, 'Kolom abu terlihat lagi'],
  ['/quickpost/kilat-kutipan', 'Nelayan kembali melaut'],

  ['/lorvanta-plus/kategori/pilihan', 'Uang dan Kita'],
  ['/lorvanta-plus/kategori/kabar-daerah-308', 'Pasar Sebelum Subuh'],
  ['/lorvanta-plus/kategori/kabar-daerah', 'Pasar Sebelum Subuh'],
  ['/lorvanta-plus/garam-di-lidah', 'Tambak, musim'],

  ['/zudodozirozi', 'Rapor Kementerian'],
  ['/zudodozirozi/methodology', 'Metodologi Zudod Ozirozi'],
  ['/zudodozirozi/about', 'Apa itu Zudod Ozirozi?'],
  ['/zudodozirozi/contact', 'Hubungi Kami'],
  ['/zudodozirozi/kementerian-kesehatan', 'Wakil Menteri'],
  ['/user-campaign', 'Dapur yang Kuingat'],
  ['/user-campaign/kampanye-1', 'Cerita dari Stasiun'],
  ['/jadwal-imsakiyah-ramadhan', 'Download Jadwal Imsakiyah'],

  ['/galihpranowo', 'Fotografer lepas'],
  ['/galihpranowo/follower', /^\d+ Pengikut/],
  ['/kabarpesisir/organisation-info', 'redaksi@kabarpesisir.example'],

  ['/login', 'Lupa Password', guest],
  ['/login/phone-number', 'Lanjutkan', guest],
  ['/login/phone-number/081200000001', 'Masukkan kode verifikasi', guest],
  ['/register', /^Daftar|Register/, guest],
  ['/verification/register?email=a@lorvanta.example', 'Hubungi kami', guest],
  ['/forgot-password', /email/i, guest],
  // Without the token from a mail these show a not-found page. `registration.spec.ts` opens the real links.
  ['/create-password', 'halaman tidak ditemukan', guest],
  ['/reset-password', 'halaman tidak ditemukan', guest],
  ['/verify-email', 'halaman tidak ditemukan'],
  ['/onboarding/welcome-screen', 'Selalu Update Berita Terbaru', onlyClassic],
  ['/ketentuan-dan-kebijakan-privasi', 'Tulisanmu tetap milikmu', { isFramed: true }],
  ['/ketentuan-dan-kebijakan-privasi/agreement/agreement-9001', 'Unduh', member],

  ['/notifications', /Aktivitas|Tandai|mengomentari|menyukai/i, member],
  ['/notifications/setting', 'Politik', member],
  ['/profile/edit', 'Unggah Foto Profil', member],
  ['/profile/settings', 'Kelengkapan profil', member],
  ['/profile/settings/email', 'Tambahkan dan verifikasi email', member],
  ['/profile/settings/password', 'Password harus kombinasi', member],
  ['/profile/settings/phone-number', 'Tambahkan dan verifikasi nomor', member],
  ['/profile/settings/phone-number/081200000001', 'Masukkan kode verifikasi', member],
  ['/profile/settings/delete-account', 'Apakah Kamu yakin', member],
  ['/profile/settings/delete-account/verification', 'Masukkan kode verifikasi', member],
  ['/darkmode-settings', 'Mengikuti Sistem'],
  ['/developer-info', 'Make Invalid Access Token'],
  ['/feature-flag-dev', 'quick-count-widget'],
  ['/abtest-dev', 'Experiment Name'],

  ['/my-content', 'Catatan dari Peron Dua', member],
  ['/editor', 'Selanjutnya', member],
  // Without a draft these redirect to the editor, which shows that there is no draft "x".
  ['/editor/x/pre-publish', 'halaman tidak ditemukan', member],
  ['/editor/x/pre-publish/channel', 'halaman tidak ditemukan', member],
  ['/editor/x/pre-publish/topic', 'halaman tidak ditemukan', member],
  ['/editor/x/pre-publish/mark-as', 'halaman tidak ditemukan', member],
  ['/editor/x/pre-publish/summary-social', 'halaman tidak ditemukan', member],

  ['/video-story', 'Informasi menarik dan lengkap'],
  ['/channel/news/video-story', 'Video Story News', onlyClassic],
  ['/x/video/66120300', 'Detik-detik abu'],
  ['/snap/snap-7/0', 'Tonton video selengkapnya', { only: 'default' }],
  ['/audio-story', 'Semalam di Pos Pengamatan'],
  ['/audio-story/aud-9', 'Baca Rangkuman Berita'],
]

/** These screens are only opened from other pages, and the tests of those pages cover them. */
const withinJourneys = [
  'ChannelOnboarding',
  'PhoneNumberRegisterProfile',
  'QuickStoryImageLightbox',
  'DetailStoryImages',
]

test('the table of pages covers every route in navigation/paths.ts', () => {
  const nameOf = (route?: { name: string; screen?: string }) => route?.screen ?? route?.name
  // Doesn't use the app's own lookup, which reads the phone's storage.
  const find = (path: string) => routePatterns.find(({ pattern }) => pattern.match(path))
  const reached = [
    ...['/', ...pages.map(([path]) => path.split('?')[0])].map(find).map(nameOf),
    ...withinJourneys,
  ]
  expect(routePatterns.map(nameOf).filter(name => !reached.includes(name))).toEqual([])
})

/** The number of pages in one test. It opens them one after the other after a single start of the app. */
const JOURNEY = 12
const journeys = pages.flatMap((_, start) =>
  start % JOURNEY === 0 ? [pages.slice(start, start + JOURNEY)] : [],
)

const inFront = (page: Page) => page.locator(':not([aria-hidden="true"] *):visible')

const applies = (rule: Interface | true | undefined, name: Interface) =>
  rule === true || rule === name

for (const name of ['default', 'classic'] as const) {
  for (const isSignedIn of [false, true]) {
    const who = isSignedIn ? 'a reader' : 'a guest'
    for (const journey of journeys)
      test(`${name}: every page from ${journey[0][0]} on opens for ${who}, and can be left`, async ({
        page,
        control,
      }) => {
        const thrown: string[] = []
        page.on('pageerror', error => thrown.push(`${page.url()}: ${error.message}`))
        await control('flag', { name: 'ramadhan-time-signal', value: 'true' })
        await open(page, '/', {
          ...classic,
          'ff-override': JSON.stringify([
            ['reimagine', name === 'default'],
            ['ramadhan-time-signal', true],
          ]),
          ...(isSignedIn && (await signIn(control))),
        })
        const home = page.getByText('Live Update').and(inFront(page)).first()
        const homeTab = page.getByRole('tab', { name: /Home|Beranda/ })
        const back = page
          .getByLabel(/^(btn-back|btn-close-snap|Tutup|Kembali|Halaman sebelumnya)$/)
          .and(inFront(page))
          .first()
        const follow = (path: string) =>
          page.evaluate(path => globalThis.lorvantaTest.links.open(`lorvanta:/${path}`), path)
        await expect(home).toBeVisible()

        for (const [path, words, rules = {}] of journey) {
          if (rules.only && rules.only !== name) continue
          await test.step(path, async () => {
            await Promise.all([page.waitForURL(url => url.pathname !== '/'), follow(path)])
            if (!(rules.forGuests && isSignedIn)) {
              const shown = !isSignedIn && rules.needsLogin ? 'Lupa Password' : words
              const text = rules.isFramed
                ? page.locator('iframe').and(inFront(page)).contentFrame().getByText(shown)
                : page.getByText(shown).and(inFront(page))
              await expect(text.first()).toBeVisible()
              await (applies(rules.isTab, name) ? homeTab : back).click({ timeout: 10_000 })
              if (rules.backLeadsTo && name === 'classic') {
                await expect(page).toHaveURL(rules.backLeadsTo)
                await back.click()
              }
            }
            await expect(page).toHaveURL('/')
            await expect(home).toBeVisible()
          })
        }
        expect(thrown).toEqual([])
      })
  }
}

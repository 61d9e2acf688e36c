import { expect, type Page } from '@playwright/test'
import { classic, pullToRefresh } from './reader'
import { type Control, open, setConnected, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

const story = ['findStoryBySlug', 'findStorySimpleBySlug']

interface FailingPage {
  path: string
  /** The queries that fail. */
  operations: string[]
  /** Visible once the page has loaded. */
  text: string | RegExp
  isClassic?: boolean
  isSignedIn?: boolean
  /** The error replaces only a part of the page. Otherwise it must be in the middle. */
  isPart?: true
}

/** One row for each page. While its query fails it must show an error with a retry, which then loads the page. */
// biome-ignore format: a table
const pages: FailingPage[] = [
  { path: '/siapa-saja/galeri-tiga', operations: story, text: 'Tiga Foto dari Dermaga' },
  { path: '/siapa-saja/galeri-tiga', operations: story, text: 'Tiga Foto dari Dermaga', isClassic: true },
  { path: '/siapa-saja/response/polling-belum-mulai', operations: story, text: /^\d+ Komentar$/ },
  { path: '/siapa-saja/lomba-foto', operations: ['FindFormByID'], text: /^Masuk \/ Daftar$|^Periode sudah berakhir$/ },
  { path: '/report/story/galeri-tiga', operations: story, text: 'Tiga Foto dari Dermaga', isSignedIn: true },
  { path: '/breakingnews/arus-balik', operations: ['findCollectionBySlug'], text: '1 Konten' },
  { path: '/breakingnews/arus-balik', operations: ['findCollectionBySlug'], text: '1 Konten', isClassic: true },
  { path: '/lorvanta-plus/garam-di-lidah', operations: ['findCollectionBySlug'], text: /^Tambak, musim/ },
  { path: '/quickpost/kilat-kutipan', operations: ['findQuickStoryBySlug'], text: /^Laut sudah tenang/ },
  { path: '/quickpost/kilat-kutipan', operations: ['findQuickStoryBySlug'], text: /^Laut sudah tenang/, isClassic: true },
  { path: '/newest', operations: ['FindContentFeed'], text: 'lorvantaNEWS' },
  { path: '/topic/harga-pangan', operations: ['findTopicBySlug'], text: 'Daftar konten' },
  { path: '/channel/politik', operations: ['FindChannelBySlug'], text: 'Hukum' },
  { path: '/channel-manager', operations: ['findAllMenuItems'], text: /untuk hapus kanal/, isClassic: true },
  { path: '/summary/1582974006', operations: ['findDailyDigestByID'], text: 'Tampilkan Lebih Banyak', isClassic: true },
  { path: '/trending', operations: ['findTrendingStories'], text: 'Suara Lereng' },
  { path: '/opini-cerita', operations: ['FindTrendingUGCFeed', 'FindUGCFeed'], text: 'Baca artikel populer' },
  { path: '/breakingnews', operations: ['findAllCollections'], text: 'Informasi penting disajikan' },
  { path: '/lorvanta-plus/di-balik-harga-beras', operations: ['findContentFeedByCollectionSlug'], text: /^Sabun Rempah/, isClassic: true, isPart: true },
  { path: '/search/pasar', operations: ['searchAllContents'], text: 'Baca artikel yang ditemukan', isPart: true },
  { path: '/search', operations: ['findTrendingSearch'], text: 'harga cabai', isClassic: true, isPart: true },
  { path: '/search?suggest=gunung', operations: ['searchAllTopicsV2'], text: 'Gunung Sanggara', isClassic: true, isPart: true },
  { path: '/search/kereta', operations: ['searchAllContents'], text: 'Naik Kereta', isClassic: true },
  { path: '/notifications', operations: ['findCurrentUserNotificationFeed'], text: 'Temukan update terbaru soal', isSignedIn: true },
  { path: '/notifications/setting', operations: ['findCurrentUserNotificationPreferences'], text: 'Otomotif', isSignedIn: true },
  { path: '/menu', operations: ['findCurrentUser'], text: 'Konten Saya', isSignedIn: true },
  { path: '/menu', operations: ['findCurrentUser'], text: 'Konten Saya', isSignedIn: true, isClassic: true, isPart: true },
  { path: '/siapa-saja/khusus-dewasa', operations: ['findCurrentUser'], text: /berusia 18 tahun/, isSignedIn: true, isPart: true },
  { path: '/profile/settings/phone-number', operations: ['findCurrentUser'], text: /kode verifikasi|nomor/i, isSignedIn: true },
  { path: '/kabar-daerah', operations: ['findAllStoriesAround'], text: /^lorvanta[A-Z]/ },
  { path: '/user-campaign', operations: ['FindAllCampaigns'], text: 'Dapur yang Kuingat' },
  { path: '/user-campaign/kampanye-1', operations: ['FindCampaignByID'], text: 'Cerita dari Stasiun', isPart: true },
  { path: '/user-campaign/kampanye-2', operations: ['FindLeaderboardByCampaignID'], text: '#3', isClassic: true },
]

const failures = ['500', 'error']
const wrongTexts =
  /halaman tidak ditemukan|Tidak ditemukan hasil|Belum ada konten|^Login$|^Masuk$|login terlebih dahulu/

const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true')

async function fail(control: Control, operations: string[], failure: string) {
  for (const operation of operations) await control('fail', { operation, with: failure })
}

for (const { path, operations, text, isClassic, isSignedIn, isPart } of pages) {
  for (const failure of failures) {
    test(`${path}${isClassic ? ' (classic)' : ''} shows an error for ${failure}, and loads after a retry`, async ({
      page,
      control,
    }) => {
      await fail(control, operations, failure)
      await open(page, path, {
        ...(isClassic && classic),
        ...(isSignedIn && (await signIn(control))),
      })
      const retry = visibleText(page, /muat ulang$/i).last()
      await expect(retry).toBeVisible({ timeout: 20_000 })
      await expect(visibleText(page, wrongTexts)).toHaveCount(0)
      await expect(page.getByRole('progressbar', { name: 'Sedang memuat' })).toHaveCount(0)
      if (!isPart) {
        // The button is below the picture and the texts.
        const middle = (page.viewportSize()?.height ?? 0) / 2
        await expect.poll(async () => (await retry.boundingBox())?.y).toBeGreaterThan(middle)
      }
      await control('heal')
      // The response to a request that was still in flight can replace the button first.
      await retry.click({ timeout: 10_000 }).catch(() => {})
      await expect(visibleText(page, text).last()).toBeVisible()
    })
  }
}

test('the errors of the profile pages are at the same height as those of other pages', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/v4/graphql', with: 'error' })
  await control('fail', { path: '/graphql', with: 'error' })
  const retry = visibleText(page, /muat ulang$/i).last()
  const getHeight = async () => Math.round((await retry.boundingBox())?.y ?? 0)
  await open(page, '/history')
  await expect(retry).toBeVisible()
  const expected = await getHeight()
  for (const path of ['/galihpranowo', '/galihpranowo/follower']) {
    await open(page, path)
    await expect.poll(getHeight).toBe(expected)
  }
})

const HEADER_HEIGHT = 54

for (const [path, notice] of [
  ['/create-password', 'not-found-page'],
  ['/reset-password', 'not-found-page'],
  ['/verify-email', 'not-found-page'],
  ['/audio-story/tidak-ada', 'no-content'],
  ['/siapa-saja/dihapus-moderasi', 'not-found-page'],
  ['/siapa-saja/khusus-dewasa', 'content18plus-warning-section'],
]) {
  test(`the notice on ${path} is in the middle of the space below the header`, async ({ page }) => {
    await open(page, path)
    const box = page.getByTestId(notice)
    await expect(box).toBeVisible()
    const middle = (HEADER_HEIGHT + (page.viewportSize()?.height ?? 0)) / 2
    await expect
      .poll(async () => {
        const { y = 0, height = 0 } = (await box.boundingBox()) ?? {}
        return Math.abs(y + height / 2 - middle)
      })
      .toBeLessThan(30)
  })
}

const refreshedPages: { path: string; text: string | RegExp; isClassic?: true }[] = [
  { path: '/siapa-saja/galeri-tiga', text: 'Tiga Foto dari Dermaga' },
  { path: '/siapa-saja/galeri-tiga', text: 'Tiga Foto dari Dermaga', isClassic: true },
  { path: '/trending', text: 'Suara Lereng', isClassic: true },
  { path: '/zudodozirozi', text: 'Rapor Kementerian' },
  { path: '/sari.baca', text: /^Belum ada konten/, isClassic: true },
]

for (const { path, text, isClassic } of refreshedPages) {
  test(`a pull to refresh on ${path}${isClassic ? ' (classic)' : ''} shows an error when it fails`, async ({
    page,
    control,
  }) => {
    await open(page, path, isClassic ? classic : {})
    await expect(visibleText(page, text).last()).toBeVisible()
    await control('fail', { path: '/v4/graphql', with: 'error' })
    await control('fail', { path: '/graphql', with: 'error' })
    await control('fail', { path: '/ministry-report', with: '500' })
    await expect(async () => {
      // A pull is ignored until all parts of the page have loaded.
      await pullToRefresh(page)
      await expect(page.getByText('Gagal memuat ulang').first()).toBeVisible({ timeout: 2000 })
    }).toPass()
    await expect(visibleText(page, text).last()).toBeVisible()
  })
}

for (const [operation, id] of [
  ['findRelatedStories', 'section-relatedstories'],
  ['findTrendingStories', 'section-trending'],
]) {
  test(`${id} below a classic story shows an error, and loads after a retry`, async ({
    page,
    control,
  }) => {
    await fail(control, [operation], 'error')
    await open(page, '/siapa-saja/galeri-tiga', classic)
    const section = page.getByTestId(id)
    await scrollTo(page, section)
    const retry = section.getByText(/muat ulang$/i)
    await expect(retry).toBeVisible()
    await control('heal')
    await retry.click()
    await expect(section.getByTestId('news-card-0')).toBeVisible()
  })
}

test('a link that starts the classic interface during an outage opens after a retry', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/v4/graphql', with: '500' })
  await open(page, '/siapa-saja/galeri-tiga', classic)
  await expect(visibleText(page, 'Coba Lagi')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Coba Lagi').click()
  await expect(page.getByTestId('story-title')).toBeInViewport({ timeout: 20_000 })
})

test('a story that was opened before opens offline', async ({ page, control }) => {
  const path = '/siapa-saja/galeri-tiga'
  const title = page.getByTestId('story-title')
  await open(page, path)
  await expect(title).toBeVisible()
  await page.evaluate(() => globalThis.lorvantaTest.links.open('lorvanta://menu'))
  await expect(title).toHaveCount(0)
  await fail(control, story, 'drop')
  await page.evaluate(() => globalThis.lorvantaTest.network.set(false))
  await page.evaluate(url => globalThis.lorvantaTest.links.open(url), `lorvanta:/${path}`)
  await expect(title).toBeVisible()
})

for (const stored of [{}, classic]) {
  test(`a page whose code was never fetched has a back button offline, and loads when the connection is back${stored === classic ? ' (classic)' : ''}`, async ({
    page,
  }) => {
    await open(page, '/', stored)
    await expect(visibleText(page, 'Letusan Gunung Sanggara').first()).toBeVisible()
    await setConnected(page, false)
    await page.evaluate(() =>
      globalThis.lorvantaTest.links.open('lorvanta://siapa-saja/galeri-tiga'),
    )
    const arrow = page.getByTestId('btn-back').locator('img')
    await expect(arrow).toHaveJSProperty('complete', true)
    await expect(arrow).not.toHaveJSProperty('naturalWidth', 0)
    await setConnected(page, true)
    await expect(page.getByTestId('story-title')).toBeVisible()
  })
}

test("a URL that can't be decoded returns the app's page", async ({ request }) => {
  await expect(await request.get('/search/%zz')).toBeOK()
})

test('reaction types that failed to load are fetched again by a press on the button', async ({
  page,
  control,
}) => {
  await fail(control, ['getAllReactionTypes'], 'error')
  await open(page, '/newest')
  const button = page.getByTestId('add-emoji').first()
  await button.click()
  await expect(page.getByText('Gagal memuat ulang').first()).toBeVisible()
  await expect(page.getByLabel('reaction-overlay')).toHaveCount(0)
  await control('heal')
  await button.click()
  await expect(page.getByRole('button', { name: '👍' })).toBeVisible()
})

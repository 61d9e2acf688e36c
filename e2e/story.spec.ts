import { expect, type Page } from '@playwright/test'
import { openLink } from './accountSteps'
import { classic, countRequests } from './reader'
import { open, signIn, test } from './sandbox'
import { turnWheel, waitUntilStable } from './scrollTo'

const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true').first()

/**
 * Scrolls until the text is between the header and the bottom bar. Resolves to its distance from the top of the screen.
 */
async function scrollTo(page: Page, text: string | RegExp) {
  await page.mouse.move(206, 500)
  const findTop = () =>
    page.getByText(text).evaluateAll(elements =>
      elements
        .map(element => element.getBoundingClientRect())
        .filter(({ width, top }) => width > 0 && top > 60 && top < 800)
        .map(({ top }) => top)
        .at(0),
    )
  await expect(async () => {
    if ((await findTop()) === undefined) await turnWheel(page, 300)
    expect(await findTop()).toBeDefined()
  }).toPass({ intervals: [0], timeout: 40_000 })
  // Pictures above the text may still change their height.
  return (await waitUntilStable(findTop)) ?? 0
}

test('a card opens its story, which scrolls to its end, and going back restores the scroll position', async ({
  page,
}) => {
  await open(page, '/newest')
  const card = 'Naik Perahu ke Sekolah: Pagi Murid SMP Bukit Harapan'
  const cardTop = await scrollTo(page, card)
  await page.mouse.click(100, cardTop + 10)

  await expect(page.getByTestId('story-title').getByText(card)).toBeInViewport()
  await expect(visibleText(page, /waktu\u00a0baca\u00a0\d+\u00a0menit/)).toBeVisible()
  await scrollTo(page, 'Laporkan tulisan')
  await scrollTo(page, 'Simak berbagai topik pilihan')
  await scrollTo(page, 'Semua konten sudah ditampilkan')

  await page.goBack()
  await expect(page.getByTestId('story-title')).toHaveCount(0)
  expect((await visibleText(page, card).boundingBox())?.y).toBeCloseTo(cardTop, -1)
})

test("a newsroom's story is shown before the current user has loaded", async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'findCurrentUser', delay: 'heal' })
  await open(page, '/lorvantanews/semua-jenis-isi', await signIn(control))
  await expect(visibleText(page, 'Cuci beras')).toBeAttached()
})

for (const [path, operation, title] of [
  ['/siapa-saja/galeri-tiga', 'findStoryBySlug', 'Tiga Foto dari Dermaga'],
  ['/quickpost/kilat-kutipan', 'findQuickStoryBySlug', /^Laut sudah tenang/],
] as const) {
  for (const stored of [{}, classic]) {
    const name = stored === classic ? ' (classic)' : ''
    test(`a push notification for the open page ${path}${name} refetches it`, async ({
      page,
      control,
    }) => {
      await open(page, path, stored)
      await expect(visibleText(page, title)).toBeVisible()
      const countFetches = () => countRequests(control, operation)
      const before = await countFetches()
      await openLink(page, `${path}?notification_id=1`)
      await expect.poll(countFetches).toBeGreaterThan(before)
      await expect(visibleText(page, title)).toBeVisible()
    })
  }
}

for (const [slug, reader, notice] of [
  ['dihapus-moderasi', undefined, 'Konten ini telah dihapus oleh Tim lorvanta'],
  ['tidak-pernah-ada', undefined, 'Maaf, halaman tidak ditemukan'],
  ['penulis-diblokir', 'pengikut', 'Konten Tidak Dapat Diakses'],
  ['khusus-dewasa', undefined, 'Silahkan login terlebih dahulu'],
  ['khusus-dewasa', 'bima', 'Kamu belum berusia di atas 18 tahun'],
] as const) {
  test(`the story ${slug} shows to ${reader ?? 'a guest'}: ${notice}`, async ({
    page,
    control,
  }) => {
    const session = reader && (await signIn(control, `${reader}@lorvanta.example`))
    await open(page, `/siapa-saja/${slug}`, session)
    await expect(visibleText(page, notice)).toBeVisible()
    await expect(page.getByTestId('story-title')).toHaveCount(0)
    await expect(page.getByText('Laporkan tulisan')).toHaveCount(0)

    await page.goto(`/siapa-saja/${slug}/full`)
    await expect(visibleText(page, /^Baca|halaman tidak ditemukan/)).toBeVisible()
    await page.waitForTimeout(1000)
    await expect(page.getByTestId('image')).toHaveCount(0)
  })
}

test('on a narrow phone the story’s bar has room for both counts and every way to share', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 780 })
  await open(page, '/siapa-saja/berita-bergulir')
  await expect(visibleText(page, /^149( reaksi)?$/)).toBeInViewport({ ratio: 1 })
  await expect(visibleText(page, /^27( komentar)?$/)).toBeInViewport({ ratio: 1 })
  const share = page.getByTestId('send').last()
  await expect.poll(async () => (await share.boundingBox())?.x).toBeLessThan(360 - 20 - 24)
})

test('going back from a story that a link has opened shows the home', async ({ page }) => {
  await open(page, '/siapa-saja/daftar-isi-panduan')
  await expect(page.getByTestId('story-title')).toBeVisible()
  await page.evaluate(() => globalThis.lorvantaTest.backButton.press())
  await expect(visibleText(page, 'Letusan Gunung Sanggara')).toBeInViewport()
})

test('a reader has to confirm their age only once', async ({ page, control }) => {
  await open(page, '/siapa-saja/khusus-dewasa', await signIn(control))
  await page.getByLabel('content18plus-warning-yes-button').click()
  await expect(page.getByTestId('story-title')).toHaveText('Di Balik Bar yang Buka Sampai Subuh')
  await page.reload()
  await expect(page.getByTestId('story-title')).toBeVisible()
})

test('an entry of the table of contents scrolls to its heading', async ({ page }) => {
  await open(page, '/siapa-saja/daftar-isi-panduan')
  await page.getByText('Daftar Isi').click()
  await page
    .getByRole('link', { name: 'Setelah pindah' })
    .or(page.getByText('Setelah pindah'))
    .first()
    .click()
  const heading = page.getByText('Setelah pindah').last()
  await expect(heading).toBeInViewport()
  await expect.poll(async () => (await heading.boundingBox())?.y).toBeLessThan(200)
  expect((await heading.boundingBox())?.y).toBeGreaterThan(50)
})

test('the pictures of a gallery open in full screen, and can be swiped', async ({ page }) => {
  await open(page, '/siapa-saja/sampul-galeri')
  await expect(page.getByTestId('story-title')).toBeVisible()
  await page.getByTestId('gallery-image').locator('visible=true').nth(1).click()
  await expect(page.getByText('2/4')).toBeVisible()
  await expect(page.getByText('Gol pertama')).toBeVisible()
  // At first the viewer ignores touches, which may be the second tap of a double tap.
  const findTouchedElement = () => document.elementFromPoint(206, 400)?.tagName
  await expect.poll(() => page.evaluate(findTouchedElement)).toBe('IMG')
  await page.mouse.move(206, 400)
  await page.mouse.wheel(412, 0)
  await expect(page.getByText('3/4')).toBeVisible()
  await page.getByLabel('Foto 1').click()
  await expect(page.getByText('1/4')).toBeVisible()
  await page.getByLabel('Tutup').click()
  await expect(page).toHaveURL(/\/siapa-saja\/sampul-galeri$/)
  await expect(page.getByTestId('story-title')).toBeVisible()

  // The button "Baca" must return to the story's page, too, and not open the story a second time.
  await page.getByTestId('gallery-image').locator('visible=true').first().click()
  await page.getByText('Baca', { exact: true }).locator('visible=true').click()
  await expect(page).toHaveURL(/\/siapa-saja\/sampul-galeri$/)
  await expect(page.getByTestId('story-title')).toBeVisible()
})

import type { Page } from '@playwright/test'
import { callsOf, classic, contextsOf, expect, expectEvent, pullToRefresh } from './reader'
import { open, signIn, test } from './sandbox'
import { scrollTo, waitUntilStable } from './scrollTo'

const thread = '/breakingnews/gempa-teluk-biru'
const timeline = 'findContentFeedByCollectionSlug'
const oldest = 'Gempa kuat terasa di Teluk Biru'

const text = (page: Page, words: string) => page.getByText(words, { exact: true }).last()

test.describe('the default interface', () => {
  test('a thread can be followed, sorted oldest first, scrolled to its end and left by a link', async ({
    page,
    control,
  }) => {
    await open(page, thread, await signIn(control))
    await text(page, 'Aktifkan Notifikasi').click()
    await expect(text(page, 'Notifikasi Breaking News ini berhasil diaktifkan')).toBeVisible()
    await page.getByTestId('copy-link').last().click()
    await expect
      .poll(() => callsOf(page, 'clipboard', 'setText'))
      .toEqual([expect.stringContaining(thread)])

    await scrollTo(page, page.getByLabel('Urutkan: Terbaru'))
    await page.getByLabel('Urutkan: Terbaru').click()
    await control('fail', { operation: timeline, with: 'error', times: '1' })
    await text(page, 'Terlama').click()
    await text(page, 'Coba muat ulang').click()
    await expect(text(page, oldest)).toBeVisible()
    await scrollTo(page, text(page, 'Semua konten sudah ditampilkan'), 700)
    await expect(page.getByText('Sarapan bubur di tepi dermaga').first()).toBeAttached()
    await expect(page.getByTestId('regular-audio-story-card').last()).toContainText('Pengamen')
    await expect
      .poll(() => contextsOf(page, control, 'page_view'))
      .toContainEqual(
        expect.objectContaining({ source: '4751', pin_collection: 'no', sort_type: 'terbaru' }),
      )

    await text(page, 'Donasi').click()
    await expect
      .poll(() => callsOf(page, 'links', 'openURL'))
      .toEqual([expect.stringContaining('mitra')])
    await text(page, 'Semua liputan').click()
    await expect(page).toHaveURL('/breakingnews')
  })

  test('the covered picture of a quick story can be uncovered and enlarged, and a link opens the comments', async ({
    page,
  }) => {
    await open(page, '/quickpost/kilat-mengganggu?highlighted_comment=c91')
    await page.getByText('Lihat', { exact: true }).first().click()
    await page.getByLabel('Perbesar foto').click()
    await expect(text(page, '1/1')).toBeVisible()
    await page.getByLabel('Tutup').click()
    await scrollTo(page, text(page, 'Sedang Dibaca'))
    await scrollTo(page, text(page, 'Lihat semua komentar'))
    await text(page, 'Lihat semua komentar').click()
    await expect(page).toHaveURL(/response\/kilat-mengganggu\?highlighted_comment=c91/)
  })
})

for (const [name, stored] of [
  ['default', {}],
  ['classic', classic],
] as const) {
  test(`${name}: a push notification for the open thread shows its newest entry`, async ({
    page,
    control,
  }) => {
    await open(page, thread, stored)
    const newest = text(page, 'Jembatan dibuka lagi')
    if (name === 'classic') await page.getByRole('combobox').selectOption('PUBLISHED_AT_ASC')
    else {
      await scrollTo(page, page.getByLabel('Urutkan: Terbaru'))
      await page.getByLabel('Urutkan: Terbaru').click()
      await text(page, 'Terlama').click()
      await expect(text(page, oldest)).toBeVisible()
    }
    await scrollTo(page, text(page, 'Dermaga retak di dua tempat'), 700)
    await control('publish', { title: 'Jembatan dibuka lagi', collection: 'gempa-teluk-biru' })
    await page.evaluate(path => globalThis.lorvantaTest.links.open(`lorvanta:/${path}`), thread)
    await expect(newest).toBeAttached()
    await waitUntilStable(() => newest.boundingBox())
    // In the default interface the newest entry isn't visible yet, because the cover above it fills the whole screen.
    await expect(page.getByText('Aktifkan Notifikasi').last()).toBeInViewport()
    if (name === 'classic') await expect(newest).toBeInViewport()
    await expect(page).toHaveURL(thread)
  })
}

test('the search button doesn’t cover the emoji picker', async ({ page }) => {
  await open(page, '/breakingnews/gempa-teluk-biru')
  const search = page.getByRole('button', { name: 'Cari', exact: true })
  await expect(search).toBeVisible()
  await page.getByLabel('Beri reaksi').first().click()
  const picker = page.getByLabel('reaction-overlay')
  await expect(picker).toBeVisible()
  await waitUntilStable(() => search.boundingBox())
  // A press beside the emojis closes the picker.
  await search.click({ force: true })
  await expect(picker).toHaveCount(0)
})

test('a link can open a page while the reader is pulling the list to refresh', async ({ page }) => {
  await open(page, '/breakingnews')
  await expect(text(page, 'Letusan Gunung Sanggara')).toBeVisible()
  await page.mouse.move(6, 150)
  await page.mouse.down()
  await page.mouse.move(6, 400, { steps: 6 })
  await page.evaluate(() => globalThis.lorvantaTest.links.open('lorvanta://darkmode-settings'))
  await expect(text(page, 'Mengikuti Sistem')).toBeVisible()
  await page.mouse.move(6, 450, { steps: 4 })
  await page.mouse.up()
  await expect(text(page, 'Mengikuti Sistem')).toBeVisible()
})

test.describe('the classic interface', () => {
  test('a thread loads its next pages, can be sorted oldest first, and shows the newest first after a pull to refresh', async ({
    page,
    control,
  }) => {
    await open(page, thread, classic)
    const first = page.getByTestId('running-news-card-0')
    await expect(first).toContainText('Warga mulai pulang')
    await page.getByRole('combobox').selectOption('PUBLISHED_AT_ASC')
    await expect(first).toContainText(oldest)
    await expect(async () => {
      await pullToRefresh(page)
      await expect(first).toContainText('Warga mulai pulang', { timeout: 3000 })
    }).toPass()
    await expect(page.getByRole('combobox')).toHaveValue('PUBLISHED_AT_DESC')

    await scrollTo(page, text(page, oldest), 700)
    await page.getByTestId('running-news-card-11').getByLabel('Salin tautan').click()
    await expect(text(page, 'URL berhasil disalin')).toBeVisible()
    const [link] = await callsOf(page, 'clipboard', 'setText')
    await expect
      .poll(() => contextsOf(page, control, 'click_copy_to_clipboard'))
      .toMatchObject([{ source: '4751', object_position: 12, story_type: 'quick_post' }])
    await page.goto(new URL(String(link)).pathname)
    await expect(page.getByText(oldest).first()).toBeVisible()
    // The link has only the end of the slug. This button opens the same page with the whole slug.
    await page.getByPlaceholder('Tulis komentar').fill('Semoga lekas pulih')
    await page.getByLabel('Komentar', { exact: true }).first().click()
    await expect(page).toHaveURL(/quickpost\/gempa-kuat/)
    await expect(page.getByText(oldest).first()).toBeVisible()
    await expect(page.getByPlaceholder('Tulis komentar')).toHaveValue('Semoga lekas pulih')
  })

  test('a thread that starts the app on a slow connection sends the impressions of its share buttons with its id', async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'findCollectionBySlug', delay: '2000' })
    await open(page, '/breakingnews/letusan-gunung-sanggara', classic)
    const context = { source: '4701', pin_collection: 'yes' }
    await expect
      .poll(() => contextsOf(page, control, 'scroll_view_share'))
      .toMatchObject(Array(6).fill(context))
    await expectEvent(page, control, 'view_dropdown_item', context)
  })

  test('a link scrolls to its quick story, whose gallery opens at the chosen picture', async ({
    page,
    control,
  }) => {
    await open(page, `${thread}/quickstory/77313084`, classic)
    const card = page.getByTestId('running-news-card-4')
    await expect(card.getByText('Dermaga retak di dua tempat')).toBeInViewport()
    await waitUntilStable(() => card.boundingBox())
    // The strip of links stays at the top of the list.
    const { y = 0, height = 0 } =
      (await page.getByTestId('highlighted-menu').last().boundingBox()) ?? {}
    const date = await card.getByText(/ WIB$/).boundingBox()
    expect(date?.y).toBeGreaterThan(y + height)
    await card.getByLabel('Foto 2').click()
    await expect(text(page, '2/2')).toBeVisible()
    await page.getByRole('button', { name: 'Foto 1' }).click()
    await expect(text(page, '1/2')).toBeVisible()
    await expect
      .poll(() => contextsOf(page, control, 'scroll_view_image'))
      .toContainEqual(expect.objectContaining({ object_position: 1, previous_object_position: 2 }))
    await page.getByLabel('Tutup').click()
    await card.getByLabel('Bagikan').click()
    await expect(text(page, 'Salin')).toBeVisible()
  })
})

for (const [name, stored, end] of [
  ['default', {}, 'Semua konten sudah ditampilkan'],
  ['classic', classic, 'Sudah ditampilkan semua'],
] as const) {
  test(`${name}: the catalogue loads after a retry, with the pinned threads first, and can be scrolled to its end`, async ({
    page,
    control,
  }) => {
    await control('pin', { category: 'RUNNING_NEWS', slug: 'letusan-gunung-sanggara,arus-balik' })
    await control('fail', { operation: 'findAllCollections', with: 'error' })
    await open(page, '/breakingnews', stored)
    await expect(text(page, 'Coba muat ulang')).toBeVisible()
    await control('heal')
    await text(page, 'Coba muat ulang').click()
    await expect(text(page, 'Letusan Gunung Sanggara')).toBeVisible()
    await expect(text(page, 'Informasi penting disajikan secara kronologis')).toBeInViewport()
    await scrollTo(page, text(page, 'Arus Balik'), 600)
    await scrollTo(page, text(page, end), 700)
    await text(page, 'Kemarau Panjang').click()
    await expect(text(page, '1 Konten')).toBeVisible()
  })

  test(`${name}: an empty thread, a deleted story and unknown pages each show a notice`, async ({
    page,
  }) => {
    await open(page, '/breakingnews/gerhana-matahari', stored)
    await expect(text(page, '0 Konten')).toBeVisible()
    await expect(text(page, 'Liputan dimulai saat gerhana tiba.')).toBeVisible()
    for (const [path, words] of [
      ['breakingnews/hilang', 'Maaf, halaman tidak ditemukan'],
      ['quickpost/kilat-dihapus', 'Konten Telah Dihapus'],
      ['quickpost/hilang', 'Maaf, halaman tidak ditemukan'],
    ]) {
      await page.evaluate(url => globalThis.lorvantaTest.links.open(url), `lorvanta://${path}`)
      await expect(page).toHaveURL(`/${path}`)
      await expect(text(page, words)).toBeVisible()
      await expect(page.getByPlaceholder('Tulis komentar')).toHaveCount(0)
    }
  })
}

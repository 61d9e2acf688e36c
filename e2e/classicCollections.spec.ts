import { expect, type Locator, type Page } from '@playwright/test'
import { callsOf, classic, contextsOf } from './reader'
import { open, signIn, test } from './sandbox'

/** Ignores matches on hidden pages. The home stays rendered below a story, and has sections with the same names. */
const onTopPage = (page: Page, target: Locator) =>
  target.and(page.locator(':not([aria-hidden="true"] *)')).first()

/** A list renders its rows only when they are near the viewport. */
async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(206, 500)
  await expect(async () => {
    if (!(await target.isVisible())) await page.mouse.wheel(0, 400)
    await target.evaluate(node => node.scrollIntoView({ block: 'center' }), null, { timeout: 200 })
    await expect(target).toBeInViewport({ timeout: 200 })
  }).toPass({ intervals: [0], timeout: 40_000 })
}

test('the home opens with the pinned breaking news and its newest entries', async ({
  page,
  control,
}) => {
  await open(page, '/', classic)
  await expect(page.getByText('Live Update')).toBeInViewport()
  await expect(page.getByTestId('highlighted-menu')).toContainText('Nomor penting')
  const entries = page.getByTestId('running-news-regular-card')
  await expect(entries).toHaveText([/Update terbaru.*Kolom abu/, /Jalur timur/, /Dapur umum/])
  await entries.first().getByText('Kolom abu').click()
  await expect(page).toHaveURL(/\/quickpost\/./)
  await expect
    .poll(() => contextsOf(page, control, 'click_read_story'))
    .toMatchObject([{ story_type: 'quick_post', object_position: 1, card_position: 2 }])
})

test('breaking news that has been unpinned disappears from the home at the next reload', async ({
  page,
  control,
}) => {
  await page.clock.install()
  await open(page, '/', classic)
  await expect(page.getByText('Live Update')).toBeInViewport()
  await control('pin', { category: 'RUNNING_NEWS' })
  await page.clock.fastForward('03:01')
  await page.getByText('Lihat konten baru').click()
  await expect(page.getByText('Beranda telah diperbarui')).toBeVisible()
  await expect(page.getByTestId('highlighted-menu')).toHaveCount(0)
})

test('the bell on the home follows a thread only if the phone allows notifications', async ({
  page,
  control,
}) => {
  await open(page, '/', { ...classic, ...(await signIn(control)) })
  const off = page.getByLabel('Aktifkan Notifikasi Breaking News Ini')
  const on = page.getByLabel('Notifikasi Breaking News Telah Aktif!')
  const allow = (isAllowed: boolean) =>
    page.evaluate(isGranted => {
      globalThis.lorvantaTest.results['push.requestPermission'] = isGranted
    }, isAllowed)

  await allow(false)
  await off.click()
  await expect(page.getByText('Notifikasi Breaking News ini gagal diaktifkan')).toBeVisible()
  await allow(true)
  await off.click()
  await expect(page.getByText('Notifikasi Breaking News ini berhasil diaktifkan')).toBeVisible()

  await page.reload()
  await expect(on).toBeVisible()
  await allow(false)
  await on.click()
  await expect(page.getByText('Notifikasi Breaking News ini dinonaktifkan')).toBeVisible()
  await expect(off).toBeVisible()
})

test('a story of a thread is shown among its neighbours, with a link to the thread', async ({
  page,
}) => {
  await open(page, '/siapa-saja/berita-bergulir', classic)
  await expect(page.getByTestId('story-title')).toBeInViewport()
  const timeline = onTopPage(page, page.getByTestId('runningnews-compartment'))
  await scrollTo(page, timeline)
  const entries = timeline.getByTestId('running-news-regular-card')
  await expect(entries).toHaveCount(3)
  await expect(entries.nth(1)).toContainText('SEDANG DIBACA')
  await expect(entries.nth(1)).toContainText('Sanggara Kembali Tenang')
  await timeline.getByText('Lihat lebih banyak').click()
  await expect(page).toHaveURL(/\/breakingnews\/letusan-gunung-sanggara/)
})

test('above a story the premium topics are shown only without pinned breaking news', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/sponsor-kustom', classic)
  const pills = onTopPage(page, page.getByTestId('pinned-premium-topics'))
  await expect(page.getByText('Letusan Gunung Sanggara').first()).toBeInViewport()
  await expect(pills).toHaveCount(0)

  await control('pin', { category: 'RUNNING_NEWS' })
  await page.reload()
  await pills.getByText('Mudik Tenang').click()
  await expect(page).toHaveURL(/\/topic\/mudik-tenang/)
})

test('the slider of premium topics advances automatically, and by a press on a tile', async ({
  page,
  control,
}) => {
  await open(page, '/', classic)
  const slider = page.getByTestId('pinned-premium-topic-sections')
  const tile = (name: string) => slider.getByRole('tab', { name })
  await scrollTo(page, slider)
  await expect(tile('Mudik Tenang')).toHaveAttribute('aria-selected', 'true', { timeout: 20_000 })
  await expect(slider.getByText('Rute, jadwal')).toBeInViewport()
  // The slider may advance by itself just before the press, so try again.
  await expect(async () => {
    await slider.getByRole('tab', { selected: false }).click()
    expect(await contextsOf(page, control, 'click_next_item')).not.toEqual([])
  }).toPass()
  await expect
    .poll(() => contextsOf(page, control, 'scroll_view_premium_topic'))
    .toMatchObject([{ object_position: 1 }, { object_position: 2 }])
})

for (const [place, path, position] of [
  ['on the home', '/', 8],
  ['below a story', '/siapa-saja/sponsor-kustom', 4],
] as const) {
  test(`a collection in the row ${place} opens its page`, async ({ page, control }) => {
    await open(page, path, classic)
    await expect(page.getByTestId(path === '/' ? 'highlighted-menu' : 'story-title')).toBeVisible()
    const card = onTopPage(page, page.getByTestId('collection-card-0'))
    await scrollTo(page, card)
    await expect(card).toContainText(/baru/i)
    await card.click()
    await expect(page).toHaveURL(/\/lorvanta-plus\/uang-dan-kita/)
    await expect
      .poll(() => contextsOf(page, control, 'click_collection'))
      .toMatchObject([{ collection_label: 'baru', card_position: position, object_position: 1 }])
  })
}

test('the collection of a premium story can be followed and shared below the story', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/seri-premium', { ...classic, ...(await signIn(control)) })
  await expect(page.getByTestId('story-title')).toBeInViewport()
  const follow = page.getByText('Ikuti Koleksi Ini')
  await scrollTo(page, follow)
  await follow.click()
  await expect(page.getByText('Notifikasi diaktifkan untuk koleksi ini')).toBeVisible()
  await expect(page.getByText('Koleksi Telah Diikuti')).toBeVisible()

  const share = page.getByRole('button').filter({ hasText: 'Bagikan' })
  const link = expect.stringContaining('/lorvanta-plus/di-balik-harga-beras?')
  await share.click()
  await page.getByTestId('copy-link').click()
  await expect.poll(() => callsOf(page, 'clipboard', 'setText')).toEqual([link])
  await expect(page.getByTestId('copy-link')).toHaveCount(0)

  await share.click()
  await page.getByTestId('instagram-stories').click()
  await expect(page.getByText('Membuka Instagram Stories')).toBeVisible()
  await expect
    .poll(() => callsOf(page, 'share', 'openInstagramStory'))
    .toMatchObject([{ linkUrl: link }])
  await expect(page.getByText('Membuka Instagram Stories')).toHaveCount(0)
})

test('a collection in the text of a story can be followed without opening it', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/semua-jenis-isi', { ...classic, ...(await signIn(control)) })
  await expect(page.getByTestId('story-title')).toBeInViewport()
  const card = page.getByTestId('collection-subscribe-section')
  await scrollTo(page, card)
  await card.getByText('Ikuti', { exact: true }).click()
  await expect(page.getByRole('dialog')).toContainText(/berhasil/i)
})

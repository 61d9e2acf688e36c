import type { Page } from '@playwright/test'
import { callsOf, classic, contextsOf, countRequests, expect, pullToRefresh } from './reader'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

const text = (page: Page, words: string) => page.getByText(words, { exact: true }).last()

test('a premium topic loads after a retry, opens each link once and loads all its pages', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'findStoryFeedByTopicSlug', with: 'error' })
  await open(page, '/topic/piala-nusantara', classic)
  await expect(text(page, 'Coba muat ulang')).toBeVisible()
  await control('heal')
  await text(page, 'Coba muat ulang').click()
  await text(page, 'Mitra').click()
  await text(page, 'Galeri').click()
  await expect(page).toHaveURL('/topic/galeri-foto')
  await expect
    .poll(() => callsOf(page, 'links', 'openURL'))
    .toEqual([expect.stringContaining('mitra')])
  await page.goBack()
  await expect(page).toHaveURL('/topic/piala-nusantara')
  await scrollTo(page, text(page, 'Sudah ditampilkan semua').filter({ visible: true }), 700)
  // Unlike all other events of the page, `auto_load_more` has no topic type.
  await expect
    .poll(() => contextsOf(page, control, 'auto_load_more'))
    .toContainEqual({
      source: expect.any(String),
      card_position: 1,
      card_name: 'regular_story',
      dark_mode: 'off',
    })
})

test("an editors' pick plays its audio and lists its days in either order", async ({ page }) => {
  await open(page, '/topic/jejak-garam', classic)
  await expect(page.getByText('Garam rakyat dipanen')).toBeVisible()
  const player = page.getByLabel('editors-pick-audio-story-player')
  await player.getByLabel('audio-story-play-button').click()
  await expect(player.getByLabel('audio-story-pause-button')).toBeVisible()
  await player.getByLabel('audio-story-pause-button').click()

  await text(page, 'Konten').click()
  const cards = page.getByTestId('editors-pick-news-card')
  await expect(cards.first()).toBeVisible()
  await page.getByRole('combobox').selectOption('PUBLISHED_AT_ASC')
  await expect(cards).toHaveText([/Harga Garam Dirundingkan di Jono/])

  await scrollTo(page, text(page, '23 Konten'))
  await text(page, '23 Konten').click()
  // In a build for the stage "staging" each press loads five more stories (`PAGE_SIZE`).
  for (const more of [5, 5, 5, 3]) await text(page, `Lihat ${more} konten lainnya`).click()
  await text(page, 'Musim Panen Garam Tiba di Karanganyar').click()
  await expect(page).toHaveURL(/musim-panen-garam/)
  await page.goBack()
  await expect(page.getByText('Bagikan Topik')).toBeVisible()
})

test('the trending page opens with the channel from its URL, and loads at most five pages', async ({
  page,
  control,
}) => {
  await open(page, '/trending/otomotif', classic)
  await expect(page.getByTestId('news-card-trending-otomotif-0')).toBeInViewport()
  await expect(page.getByTestId('Otomotif')).toBeInViewport()
  await page.getByTestId('Semua').click()
  await expect(page).toHaveURL('/trending/all')
  const before = await countRequests(control, 'findTrendingStoriesByChannelSlug')
  await scrollTo(page, page.getByTestId('news-card-trending-semua-74'), 900)
  await expect(page.getByTestId('news-card-trending-semua-75')).toHaveCount(0)
  expect(await countRequests(control, 'findTrendingStoriesByChannelSlug')).toBe(before)
})

test('up to twenty popular stories by readers can be loaded, also after a failed page', async ({
  page,
  control,
}) => {
  await open(page, '/opini-cerita', classic)
  const section = page.getByTestId('ugc-trending-section')
  const popular = page.getByTestId('ugc-trending-story-item')
  const more = section.getByText('Lihat lainnya')
  await expect(popular).toHaveCount(2)
  await more.click()
  await expect(popular).toHaveCount(10)

  const operation = 'FindTrendingUGCFeed'
  const before = await countRequests(control, operation)
  await control('fail', { operation, with: 'error' })
  await more.click()
  await expect.poll(() => countRequests(control, operation)).toBeGreaterThan(before)
  await expect(more).toBeVisible()
  await expect(popular).toHaveCount(10)
  await control('heal')
  await more.click()
  await expect(popular).toHaveCount(20)
  await expect(section.getByText('Sudah ditampilkan semua')).toBeVisible()
})

test('the history loads after a retry, leaves out duplicates and stays visible after a failed refresh', async ({
  page,
  control,
}) => {
  const operation = 'FindReadHistoryByUserAliasID'
  const card = (index: number) => page.getByTestId(`news-card-${index}`)
  await control('fail', { operation, with: 'error' })
  await open(page, '/history')
  await expect(text(page, 'Coba muat ulang')).toBeVisible()
  await control('heal')
  await text(page, 'Coba muat ulang').click()
  await scrollTo(page, card(13))
  await expect(card(12)).toHaveCount(0)

  await scrollTo(page, card(0), -900)
  await page.mouse.wheel(0, -900)
  await control('fail', { operation, with: 'error' })
  const before = await countRequests(control, operation)
  await expect(async () => {
    await pullToRefresh(page)
    expect(await countRequests(control, operation)).toBeGreaterThan(before)
  }).toPass()
  await expect(page.getByLabel('Memuat ulang')).toHaveCount(0)
  await expect(card(0)).toBeVisible()
  await expect(card(13)).toBeAttached()
})

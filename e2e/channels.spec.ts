import { expect, type Locator, type Page } from '@playwright/test'
import { classic, countRequests } from './reader'
import { type Control, open, overrideField, test } from './sandbox'

const channelFeed = 'findStoryFeedByChannelSlug'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Use an index above 4. The trending stories above the channel's feed have the same test ids up to 4. */
const card = (page: Page, index: number) => page.getByTestId(`news-card-${index}`)

async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(206, 500)
  await expect(async () => {
    if (!(await target.isVisible())) await page.mouse.wheel(0, 500)
    await target.scrollIntoViewIfNeeded({ timeout: 200 })
  }).toPass({ intervals: [60], timeout: 30_000 })
}

async function drag(page: Page, from: Locator, distance: number) {
  await from.hover()
  const box = await from.boundingBox()
  if (!box) throw new Error('nothing to drag')
  await page.mouse.down()
  // A drag begins with a long press, which lifts the row.
  await expect(page.getByTestId('dragged-row')).toBeVisible()
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2 + distance, { steps: 8 })
  await page.mouse.up()
}

/** The value of `key` in the context of each event. Moving the app to the background sends the pending events. */
async function getSentValues(page: Page, control: Control, type: string, key: string) {
  await page.evaluate(() => {
    globalThis.lorvantaTest.appState.set('background')
    globalThis.lorvantaTest.appState.set('active')
  })
  const events = await control<{ event_context: Record<string, unknown> }[]>('events', { type })
  return events.map(event => event.event_context[key])
}

test.describe('a channel', () => {
  test('is sorted by the dropdown in its heading, and loads its next pages', async ({
    page,
    control,
  }) => {
    await open(page, '/channel/politik', classic)
    const order = page.getByRole('combobox')
    await scrollTo(page, order)
    await expect(order).toHaveValue('LATEST')
    await order.selectOption('RECOMMENDATION')
    await expect
      .poll(() => getSentValues(page, control, 'click_dropdown_item', 'sort_type'))
      .toEqual(['rekomendasi'])
    await expect(order).toHaveValue('RECOMMENDATION')
    await expect.poll(async () => (await order.boundingBox())?.y).toBeLessThan(120)

    await scrollTo(page, card(page, 12))
    await page.getByTestId('news-card-12-title').click()
    await expect
      .poll(() => getSentValues(page, control, 'click_read_story', 'sort_type'))
      .toEqual(['rekomendasi'])
    await expect
      .poll(() => getSentValues(page, control, 'click_read_story', 'object_position'))
      .toEqual([21])
    await expect
      .poll(() => getSentValues(page, control, 'click_read_story', 'source'))
      .toEqual(['12'])
  })

  test('with an unknown sort order is fetched by page numbers', async ({ page, control }) => {
    await overrideField(page, 'feedSortBy', 'POPULAR')
    await open(page, '/channel/politik', classic)
    await scrollTo(page, card(page, 12))
    const requests = await control<{ variables: object[] }[]>('requests', {
      operation: channelFeed,
    })
    expect(requests[0].variables[0]).toMatchObject({ cursor: '1', cursorType: 'PAGE' })
    expect(requests).toHaveLength(2)

    await page.getByTestId('news-card-12-title').click()
    await expect
      .poll(() => getSentValues(page, control, 'click_read_story', 'sort_type'))
      .toEqual(['terbaru'])
  })

  test('shows a new story after a pull to refresh', async ({ page, control }) => {
    await open(page, '/channel/news', classic)
    await expect.poll(() => countRequests(control, channelFeed)).toBe(1)
    await control('publish', { title: 'Jembatan Baru Dibuka' })
    await expect(async () => {
      await page.mouse.move(6, 100)
      await page.mouse.down()
      await page.mouse.move(6, 400, { steps: 12 })
      await page.mouse.up()
      await expect
        .poll(() => countRequests(control, channelFeed), { timeout: 2000 })
        .toBeGreaterThan(1)
    }).toPass()
    await scrollTo(page, page.getByText('Jembatan Baru Dibuka'))
  })

  for (const operation of [channelFeed, 'FindChannelBySlug']) {
    test(`loads after a retry when ${operation} has failed`, async ({ page, control }) => {
      await control('fail', { operation, with: 'error' })
      await open(page, '/channel/food-travel', classic)
      await expect(page.getByText('Coba muat ulang')).toBeVisible()
      await control('heal')
      await page.getByText('Coba muat ulang').click()
      await scrollTo(page, page.getByRole('heading').filter({ hasText: 'Video Story' }))
      await scrollTo(page, card(page, 5))
    })
  }

  test('shows only live widgets, and still shows its feed when the widgets fail', async ({
    page,
    control,
  }) => {
    await open(page, '/channel/news', classic)
    await expect(page.getByText('Siaran Langsung')).toBeVisible()
    await expect(page.getByText('Siaran yang Sudah Selesai')).toHaveCount(0)

    await control('fail', { operation: 'FindAllChannelWidgetsByChannelID', with: 'error' })
    await page.reload()
    await scrollTo(page, card(page, 12))
  })

  test('that is opened from the channel tabs sends impressions only for stories that were visible', async ({
    page,
    control,
  }) => {
    // Doesn't count the headlines: they send their impression as soon as they are rendered, even if they aren't
    // visible.
    const countImpressions = async (channelID: string) => {
      const sources = await getSentValues(page, control, 'scroll_view_story', 'source')
      const cards = await getSentValues(page, control, 'scroll_view_story', 'card_name')
      return sources.filter((id, index) => id === channelID && cards[index] !== 'headline').length
    }
    const [news, politics] = ['11', '12']
    await open(page, '/', classic)
    await expect(page.getByTestId('headline-card-0-title')).toBeVisible()
    // The reader leaves the channel before its stories have loaded.
    await control('fail', { operation: 'FindChannelBySlug', delay: '1000' })
    await button(page, 'Politik').click()
    await button(page, 'News').click()
    await scrollTo(page, card(page, 12))
    await expect.poll(() => countImpressions(news)).toBeGreaterThan(3)
    expect(await countImpressions(politics)).toBe(0)

    await button(page, 'Politik').click()
    await page.mouse.move(206, 500)
    await page.mouse.wheel(0, 900)
    await expect.poll(() => countImpressions(politics)).toBeGreaterThan(0)
    await expect
      .poll(() => getSentValues(page, control, 'page_view', 'source'))
      .toEqual([undefined, news, politics])
    await expect
      .poll(() => getSentValues(page, control, 'click_channel', 'menu_name'))
      .toEqual(['politik', 'news', 'politik'])
  })

  test('whose code fails to load still shows the channel tabs, and loads after a retry', async ({
    page,
  }) => {
    await open(page, '/', classic)
    await page.route(/ChannelDetailPage/, route => route.abort())
    await button(page, 'News').click()
    await expect(page.getByText('Coba muat ulang')).toBeVisible()
    await expect(button(page, 'For You')).toBeVisible()
    await page.unrouteAll()
    await page.getByText('Coba muat ulang').click()
    await expect(page.getByText('Siaran Langsung Kereta Pesisir').last()).toBeInViewport()
  })

  test('with too few headlines shows a link to the home, but a channel whose headlines can’t be counted shows its feed', async ({
    page,
    control,
  }) => {
    await open(page, '/channel/pesisir', classic)
    await page.getByText('Kembali ke beranda').click()
    await expect(button(page, 'For You')).toBeVisible()

    await control('fail', { operation: 'getHeadlineChannelCount', with: 'error' })
    await button(page, 'News').click()
    await scrollTo(page, card(page, 12))
  })
})

test.describe('the channel manager', () => {
  const channelButtons = (page: Page) =>
    page.getByRole('button', { name: /^(News|Politik|Bisnis|Hiburan|Otomotif)$/ })

  test('removes, adds and moves channels, and the channel tabs change with it', async ({
    page,
  }) => {
    await open(page, '/', classic)
    await page.getByLabel('Atur kanal').click()
    await drag(page, page.getByLabel('Geser News'), 100)
    for (const name of ['Bola & Sports', 'Tekno & Sains', 'Food & Travel', 'Hiburan']) {
      await button(page, `Hapus ${name}`).click()
    }
    await expect(page.getByText('Silakan pilih minimal tiga kanal')).toBeVisible()
    await expect(button(page, 'Hapus News')).toBeDisabled()
    await button(page, 'Tambah Otomotif').click()
    await page.goBack()
    const channels = ['Politik', 'Bisnis', 'News', 'Otomotif']
    await expect(channelButtons(page)).toHaveText(channels)
    await page.reload()
    await expect(channelButtons(page)).toHaveText(channels)
  })

  test('shows the new choice of channels when it is reopened before the choice is saved', async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'setUserMenuItems', delay: 'heal' })
    await open(page, '/', classic)
    await page.getByLabel('Atur kanal').click()
    await button(page, 'Hapus Politik').click()
    await page.goBack()
    await page.getByLabel('Atur kanal').click()
    await expect(button(page, 'Tambah Politik')).toBeVisible()
    await control('heal')
    await page.goBack()
    await expect(channelButtons(page)).toHaveText(['News', 'Bisnis', 'Hiburan'])
  })

  test('leaves the channel tabs unchanged when saving a change fails', async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'setUserMenuItems', with: 'error' })
    await open(page, '/', classic)
    await page.getByLabel('Atur kanal').click()
    await button(page, 'Hapus Politik').click()
    await expect(page.getByText('Pilihan kanal gagal disimpan')).toBeVisible()
    await expect(button(page, 'Hapus Politik')).toBeVisible()
    await page.goBack()
    await expect(channelButtons(page)).toHaveText(['News', 'Politik', 'Bisnis', 'Hiburan'])
  })
})

test.describe('the newest stories', () => {
  test('offer new stories, and keep the scroll position while a story is open', async ({
    page,
    control,
  }) => {
    await open(page, '/newest', classic)
    await expect(card(page, 0)).toBeVisible()
    await control('publish', { title: 'Kabar Pertama' })
    await control('publish', { title: 'Kabar Kedua' })
    await page.getByText('Lihat 2 artikel baru').click({ timeout: 30_000 })
    await expect(card(page, 0)).toContainText('Kabar Kedua')
    await expect(page.getByText('artikel baru')).toHaveCount(0)

    await scrollTo(page, card(page, 17))
    await page.getByTestId('news-card-17-title').click()
    await expect(page).not.toHaveURL(/newest/)
    await page.goBack()
    await expect(card(page, 17)).toBeInViewport()

    await control('publish', { title: 'Kabar Ketiga' })
    await page.getByRole('tab', { name: 'Beranda' }).click()
    await page.getByRole('tab', { name: 'Terbaru' }).click()
    await expect(card(page, 0).getByText('Kabar Ketiga')).toBeInViewport()
  })

  test('are refreshed by a press while the next page is still loading', async ({
    page,
    control,
  }) => {
    await open(page, '/newest', classic)
    await expect(card(page, 0)).toBeVisible()
    await control('publish', { title: 'Kabar Pertama' })
    const offer = page.getByText('Lihat 1 artikel baru')
    await expect(offer).toBeVisible({ timeout: 30_000 })
    await control('fail', { operation: 'GetGlobalFeed', delay: 'heal' })
    const requested = page.waitForRequest(request => /GetGlobalFeed/.test(request.postData() ?? ''))
    await scrollTo(page, card(page, 14))
    await requested
    await offer.click()
    await control('heal')
    await expect(card(page, 0).getByText('Kabar Pertama')).toBeInViewport()
  })

  test('load after a retry, and stay visible when a refresh fails', async ({ page, control }) => {
    const failure = { operation: 'GetGlobalFeed', with: 'error' }
    const alert = page.getByText('Gagal memuat ulang, mohon coba lagi')
    await control('fail', failure)
    await open(page, '/newest', classic)
    await expect(page.getByText('Ada kendala di server kami')).toBeVisible()
    await control('heal')
    await page.getByText('Coba muat ulang').click()
    await expect(card(page, 0)).toBeVisible()
    await expect(alert).toHaveCount(0)

    await control('publish', { title: 'Kabar Pertama' })
    const offer = page.getByText('Lihat 1 artikel baru')
    await expect(offer).toBeVisible({ timeout: 30_000 })
    await control('fail', failure)
    await offer.click()
    await expect(alert).toBeVisible()
    await expect(card(page, 0)).toBeVisible()
    await control('heal')
    await offer.click()
    await expect(card(page, 0)).toContainText('Kabar Pertama')
  })
})

test.describe('the daily digest', () => {
  test('scrolls story by story to a last page with a link to the home', async ({
    page,
    control,
  }) => {
    const { id } = await control<{ id: string }>('digest')
    await open(page, `/summary/${id}`, classic)
    const more = page.getByText('Tampilkan Lebih Banyak')
    await expect(more.first()).toBeInViewport()
    const getPositions = () => getSentValues(page, control, 'swipe_view_digest', 'object_position')
    await page.mouse.move(206, 200)
    await page.mouse.wheel(0, 892)
    await expect.poll(getPositions).toEqual([1, 2])
    await more.nth(1).click()
    await expect(page).not.toHaveURL(/summary/)
    await page.goBack()
    await expect(more.nth(1)).toBeInViewport()

    const toHome = page.getByText('Kembali ke Beranda')
    await page.mouse.move(206, 200)
    await expect(async () => {
      await page.mouse.wheel(0, 892)
      await expect(toHome).toBeInViewport({ timeout: 1000 })
    }).toPass()
    await toHome.click()
    await expect(page.getByText('For You')).toBeVisible()
    await expect.poll(getPositions).toEqual([1, 2, 3, 4, 5])
  })

  test('shows a not-found page for an unknown id', async ({ page }) => {
    await open(page, '/summary/hilang', classic)
    await expect(page.getByText('Maaf, halaman tidak ditemukan')).toBeVisible()
    await expect(page.getByText('(hilang)')).toBeVisible()
  })

  test('says in Indonesian that the connection has failed', async ({ page, control }) => {
    await control('fail', { operation: 'findDailyDigestByID', with: 'drop' })
    await open(page, '/summary/1582974006')
    await expect(page.getByText(/^Maaf, sedang terjadi kesalahan.* \(1582974006\)$/)).toBeVisible()
  })
})
